/*
 * Takes a member from an accepted login answer to "Home", stopping at whatever has to be settled
 * first. `startSession` unlocks the session, clears the resume time, and then checks the password,
 * the contracts and the terms in that order. Terms that still need consent park the sign-in in
 * `pendingSignIn`, and `acceptTerms` or `refuseTerms` picks it up from there. Both ways to "Home"
 * end in `openHome`, which writes the resume time again.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

import { removeValue } from '@/core/store';
import { isOnline } from '@/platform/network';
import { updateTerms } from '@/services/account';
import { toPromise } from '@/services/answer';
import { handleLogOut } from '@/services/logout';
import { renewRefusedPass } from '@/services/passRenewal';
import type { LoginAnswer } from '@/services/types';

import { MessageButton } from '../buttons';
import { ModalGeneral } from '../message';
import { enterHome, isSessionLocked, type Navigation, unlockSession } from '../routes';
import { useBusy, useMessage, useTimers } from '../screen';
import { BodyTerminos, type TermsPage } from './BodyTerminos';
import type { CodeDeliveryParams } from './CodeDeliveryParams';
import { ContratoInactivo } from './ContratoInactivo';
import { storeLastTime, storeSession } from './storeSession';

/**
 * `login` is the service's answer, `params` what the member signed in with. `beforeHome` is
 * awaited after all checks, right before "Home" opens.
 */
export interface SignedIn {
  login: LoginAnswer;
  params: CodeDeliveryParams;
  beforeHome?: () => Promise<void>;
}

interface SessionStartOptions {
  navigation: Navigation;
  setLoading: (isLoading: boolean) => void;
}

/** The screen has to render `notices`, which contains the messages that can appear before "Home" opens. */
export function useSessionStart({ navigation, setLoading }: SessionStartOptions) {
  const { message, showMessage } = useMessage();
  const { delayOnIos } = useTimers();
  const { run } = useBusy();
  const isInFront = useIsFocused();
  /** The sign-in that waits for the member to accept the terms. */
  const [pendingSignIn, setPendingSignIn] = useState<SignedIn>();
  // Hides the terms without dropping the pending sign-in, so they can come back after a page or a
  // failed request.
  const [hidesTerms, setHidesTerms] = useState(false);

  // Ends the loading state first, so that the screen is no longer loading when the message
  // appears.
  const notify: typeof showMessage = (...notice) => {
    setLoading(false);
    showMessage(...notice);
  };

  async function openHome({ params, beforeHome }: SignedIn) {
    await beforeHome?.();
    await renewRefusedPass(params);
    // After the idle limit, `enterHome` opens "Login" instead, and a restart must not resume the session.
    if (!isSessionLocked()) await storeLastTime();
    enterHome({ activeBiometrics: params.activeBiometrics ?? false, passwordEncrypted: params.password });
  }

  async function start(signedIn: SignedIn) {
    const { login, params } = signedIn;
    unlockSession();
    // Until "Home" is open, a restart has to open "Login".
    await removeValue('lastTime');

    // Compared as text, because the flag can be a boolean or a string. A missing flag becomes
    // 'undefined' and does not force a change.
    if (String(login.passwordReset) === 'false') {
      const { documentType: typeDocument, documentNumber: numeroDocumento } = params;
      const changePassword = () => delayOnIos(() => navigation.replace('Registro', { typeDocument, numeroDocumento }));
      const details = { messageButtonDefault: 'ACEPTAR', withHeader: false, needsAnswer: true };
      return notify('cambio_obligatorio_clave', changePassword, details);
    }

    // Has to finish before the terms are shown, since the session is stored even while consent is
    // pending. Refusing them therefore needs a full logout.
    const contracts = await storeSession(login);
    if (contracts.length === 0) {
      return notify('msgContratoInactivo', undefined, { children: <ContratoInactivo /> });
    }
    // Only 'N' opens "Home" directly and only 'Y' asks for consent; any other value counts as an
    // error.
    if (login.firstAccess === 'N') return openHome(signedIn);
    if (login.firstAccess !== 'Y') return notify('error_interno');
    setLoading(false);
    setPendingSignIn(signedIn);
  }

  async function startSession(signedIn: SignedIn) {
    try {
      await start(signedIn);
    } catch (error) {
      // Logs the error's name only, which leaves its message out of the log.
      console.log('startSession:', (error as Error).name);
      notify('error_interno');
    }
  }

  /** The terms appear again when the member comes back. */
  function openPage(page: TermsPage) {
    setHidesTerms(true);
    // On iOS the page opens after a delay, when the message has been hidden. Once the page is
    // pushed, this screen has lost the focus, so resetting `hidesTerms` does not show the terms
    // over it.
    delayOnIos(() => {
      navigation.push(page);
      setHidesTerms(false);
    });
  }

  async function acceptTerms(signedIn: SignedIn) {
    setHidesTerms(true);
    // After the idle limit, somebody else may be using the phone.
    if (isSessionLocked()) return delayOnIos(() => navigation.replace('Login', { showMessage: true }));
    setLoading(true);
    const hasNetwork = await isOnline();
    // Being offline yields the same pair as a failed request, [null, true], so one check covers
    // both. `hasNetwork` then selects the message.
    const [, isError] = hasNetwork
      ? await toPromise((callback) => updateTerms(signedIn.params, callback))
      : [null, true];
    // The terms stay hidden and the screen stays in its loading state until "Home" replaces it.
    if (!isError) return delayOnIos(() => void openHome(signedIn));
    setHidesTerms(false);
    notify(hasNetwork ? 'error_interno' : 'no_internet_connection');
  }

  function refuseTerms() {
    // Unmounts the terms at once instead of leaving them up during the logout.
    setPendingSignIn(undefined);
    void handleLogOut(navigation);
  }

  const notices = (
    <>
      {pendingSignIn && (
        <ModalGeneral
          error="terminos"
          modalVisible={isInFront && !hidesTerms}
          needsAnswer
          otherButtons={
            <>
              <MessageButton label="CANCELAR" onPress={refuseTerms} />
              <MessageButton label="ACEPTAR" onPress={() => run(() => acceptTerms(pendingSignIn))} />
            </>
          }
        >
          <BodyTerminos openPage={openPage} />
        </ModalGeneral>
      )}
      <ModalGeneral {...message} />
    </>
  );
  return { startSession, notices };
}
