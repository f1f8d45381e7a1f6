/*
 * Builds the home screen with its header, tiles and bottom tabs, and with two possible
 * interruptions: an offer of biometric sign-in and a warning about an expiring password. On mount
 * it reads the contract list, the offer and the warning in parallel, and goes to `Login` if there
 * is no list. Otherwise a short delay ends the loading indicator and releases both interruptions.
 * `warn` hands its text and buttons to the shared message state, which `ModalGeneral` draws.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { MessageButton } from '@/app/buttons';
import { Container, FooterGeneral, HeaderHome } from '@/app/layout';
import { MessageText, ModalGeneral } from '@/app/message';
import type { ScreenProps } from '@/app/routes';
import { serverParameters, useBackButton, useMessage, useOnMount, useTimers } from '@/app/screen';
import { VerifyIdentityModal } from '@/app/security';
import { GeneralStatusBarColor, Loading, SvgImage } from '@/app/ui';
import { constantesLocales } from '@/core/constants';
import { getValueFromAsyncStorage } from '@/core/store';
import { exitApp } from '@/platform/backButton';
import { systemAlert } from '@/platform/systemAlert';
import { background_1 } from '@/src/assets/images/homeBackground';

import { homeTiles } from './start/homeTiles';
import { ListButtonsHome } from './start/ListButtonsHome';
import { dismissExpiryWarning, expiryWarning } from './start/passwordExpiry';
import { offersBiometrics } from './start/offersBiometrics';
import { saveBiometrics } from './start/saveBiometrics';

/**
 * Given to `useBackButton`, so a back press asks first, and `exitApp` runs only from the
 * confirming button.
 */
const askToExit = () =>
  systemAlert('Espera!', '¿Estás seguro de que quieres salir?', [
    { text: 'Cancelar', style: 'cancel' },
    { text: 'Si', onPress: exitApp },
  ]);

export function Home({ navigation, route }: ScreenProps<'Home'>) {
  // Without route parameters the password is empty, which rules out the offer.
  const { activeBiometrics = false, passwordEncrypted = '' } = route.params ?? {};
  const { after, delayOnIos } = useTimers();
  const { message, showMessage, hideMessage } = useMessage();
  // Starts as true and covers both the reads and the delay after them. It stays true if the screen
  // is replaced by `Login`.
  const [isLoading, setLoading] = useState(true);
  const [hasOffer, setHasOffer] = useState(false);
  useBackButton(askToExit);

  function warn(text: string) {
    // Records no dismissal, unlike `dismiss`, so the warning can return at the next visit if the
    // password has not been changed.
    const changePassword = () => {
      hideMessage();
      delayOnIos(() => navigation.replace('EditarPassword'));
    };
    const dismiss = () => {
      // Not awaited, so the message closes at once. The record keeps the warning hidden for the
      // rest of the day.
      void dismissExpiryWarning();
      hideMessage();
    };
    showMessage('changes_password_expired_soon', undefined, {
      children: <MessageText>{text}</MessageText>,
      otherButtons: (
        <>
          <MessageButton label="Olvidé mi contraseña" onPress={changePassword} />
          <MessageButton label="Cancelar" onPress={dismiss} />
        </>
      ),
    });
  }

  // The drawer and the tiles depend on the parameters.
  useOnMount(serverParameters);

  useOnMount(async () => {
    // The reads do not depend on each other, so they run together. For an empty password the `&&`
    // gives false without calling `offersBiometrics`.
    const [contracts, isOffered, warning] = await Promise.all([
      getValueFromAsyncStorage(constantesLocales.KEY_CONTRATOS_LOGIN),
      passwordEncrypted !== '' && offersBiometrics(activeBiometrics),
      expiryWarning(),
    ]);
    // Comes before the timer is started, so neither the offer nor the warning is shown on the way
    // to `Login`. An empty array is truthy and does not redirect.
    if (!contracts) return navigation.replace('Login');
    // Gives the header time to load the contract and the photo.
    after(300, () => {
      setLoading(false);
      // Set both together, so that the offer appears first, and the warning after it.
      setHasOffer(isOffered);
      if (warning) warn(warning);
    });
  });

  return (
    <Container navigation={navigation}>
      <GeneralStatusBarColor gradient />
      <HeaderHome navigation={navigation} />
      <View style={styles.content}>
        {/* Names the screen for screen readers, because no visible text does. */}
        <View accessible role="heading" aria-level={1} aria-label="Inicio" style={StyleSheet.absoluteFill}>
          <SvgImage fileSvg={background_1} style={StyleSheet.absoluteFill} />
        </View>
        <ListButtonsHome listaBotones={homeTiles(navigation)} />
        <View style={styles.tabs}>
          <FooterGeneral navigation={navigation} tabSelected="Home" />
        </View>
      </View>
      {isLoading && <Loading isInline />}
      <ModalGeneral {...message} />
      {hasOffer && <VerifyIdentityModal visible handleSaveBiometrics={() => saveBiometrics(passwordEncrypted)} />}
    </Container>
  );
}

/**
 * The tabs lie over the bottom of the content and take no height from it.
 */
const styles = StyleSheet.create({
  content: { flex: 1 },
  tabs: { position: 'absolute', bottom: 0, left: 0, right: 0 },
});
