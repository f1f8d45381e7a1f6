/*
 * Looks up the booking page once, when the screen opens, and shows it in a web view between the
 * header and the footer. `url` stays empty until the lookup answers, and a loading indicator takes
 * the page's place meanwhile. A refused lookup, or a failure reported through `onFail`, replaces
 * the whole layout with the denied background and a message that leads back to Home.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { FooterGeneral } from '@/app/layout';
import { ModalGeneral, type ModalMessageCode, PermisoDenegado } from '@/app/message';
import type { ScreenProps } from '@/app/routes';
import { serverParameters, useBackButton, useMessage, useOnMount } from '@/app/screen';
import { BackgroundDenegado, estilosGenerales, GeneralStatusBarColor, HeaderGeneral, Loading } from '@/app/ui';
import { PageView } from '@/app/webPages';
import { ReportEvent } from '@/core/analytics';

import { findBookingPage } from './bookingPage';

export function Citas({ navigation, route }: ScreenProps<'Citas' | 'Citasnew'>) {
  const { message, showMessageAndLeave, showMessage } = useMessage();
  const [url, setUrl] = useState('');
  const [isRefused, setRefused] = useState(false);

  const goHome = () => navigation.replace('Home');
  useBackButton(goHome);

  // Setting `isRefused` unmounts the page, so this is for failures that leave nothing to use.
  // `onLaterFail` calls `showMessage` instead, which keeps the page under the message.
  function refuse(error: ModalMessageCode) {
    setRefused(true);
    showMessageAndLeave(
      error,
      goHome,
      error === 'permiso_denegado' ? { showTitle: false, children: <PermisoDenegado /> } : {},
    );
  }

  useOnMount(async () => {
    void ReportEvent.reportarFirebase(28);
    const page = await findBookingPage(route.name, await serverParameters());
    if ('url' in page) setUrl(page.url);
    else refuse(page.error);
  });

  return (
    <>
      {isRefused ? (
        <BackgroundDenegado />
      ) : (
        <>
          <GeneralStatusBarColor gradient />
          <HeaderGeneral title="Citas" isVisibleBack isVisibleClose onPressClose={goHome} />
          {url ? (
            <PageView
              url={url}
              onFail={() => refuse('error_interno')}
              onLaterFail={() => showMessage('error_interno')}
            />
          ) : (
            <View style={estilosGenerales.flex}>
              <Loading isInline />
            </View>
          )}
          <FooterGeneral navigation={navigation} tabSelected="Citas" />
        </>
      )}
      <ModalGeneral {...message} />
    </>
  );
}
