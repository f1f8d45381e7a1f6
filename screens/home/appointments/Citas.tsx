import { useState } from 'react';
import { View } from 'react-native';

import { FooterGeneral } from '@/app/frame';
import { BackgroundDenegado, estilosGenerales, GeneralStatusBarColor, HeaderGeneral, Loading } from '@/app/look';
import { ModalGeneral, type ModalMessageCode, PermisoDenegado } from '@/app/message';
import type { ScreenProps } from '@/app/routes';
import { serverParameters, useBackButton, useMessage, useOnOpen } from '@/app/screen';
import { PageView } from '@/app/webPages';
import { ReportEvent } from '@/core/analytics';

import { findBookingPage } from './bookingPage';

/** The outside site on which members book their appointments. */
export function Citas({ navigation, route }: ScreenProps<'Citas' | 'Citasnew'>) {
  const { message, leaveAfter, showMessage } = useMessage();
  const [url, setUrl] = useState('');
  const [isRefused, setRefused] = useState(false);

  const goHome = () => navigation.replace('Home');
  useBackButton(goHome);

  function refuse(error: ModalMessageCode) {
    setRefused(true);
    leaveAfter(error, goHome, error === 'permiso_denegado' ? { showTitle: false, children: <PermisoDenegado /> } : {});
  }

  useOnOpen(async () => {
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
              <Loading behindMessage />
            </View>
          )}
          <FooterGeneral navigation={navigation} tabSelected="Citas" />
        </>
      )}
      <ModalGeneral {...message} />
    </>
  );
}
