/*
 * Holds the state of a sign-in form and carries out its sign-in attempts. An attempt sends the
 * typed password and the biometrics to `signIn`, whose outcome leads back to the form, on to the
 * code screen or into a session. The button and the biometric retry both start attempts through
 * the same `run`. The typed password is dropped when the app reports idleness or an outcome asks
 * for it.
 */
import { useState } from 'react';

import type { ModalMessageCode } from '@/app/message';
import { type Navigation, onIdle } from '@/app/routes';
import { useBusy, useOnMount, useSubscription } from '@/app/screen';
import { useSessionStart } from '@/app/session';
import { onAppState } from '@/platform/appState';
import { getTracking } from '@/services/tracking';

import type { Member, SignInFormKind } from './biometrics/BiometricSignIn';
import { useBiometricSignIn } from './biometrics/useBiometricSignIn';
import { type FieldErrors, type ReturnToForm, signIn } from './signIn';

/** The props that "Login" passes to both sign-in forms. */
export interface SignInHost {
  navigation: Navigation;
  changeLoadingVisible: (isVisible: boolean) => void;
  /** Hides the loading cover and shows a message. */
  changeError: (code: ModalMessageCode, details?: Pick<ReturnToForm, 'withForgot' | 'hint'>) => void;
}

/**
 * Handles its own failure, because nothing awaits it on mount or on a change of the app state.
 */
const askForTracking = () => getTracking().catch((error: Error) => console.log('getTracking:', error.name));

export function useSignIn(form: SignInFormKind, member: Member, host: SignInHost) {
  const { navigation, changeLoadingVisible, changeError } = host;
  const [password, setPassword] = useState('');
  /** Each change remounts the field, which empties it. */
  const [passwordFieldKey, setPasswordFieldKey] = useState(0);
  const [errors, setErrors] = useState<FieldErrors>({});
  const { run } = useBusy();

  const { startSession, notices } = useSessionStart({ navigation, setLoading: changeLoadingVisible });
  // `attempt` needs `biometrics` and the other way round. This works because `attempt` is hoisted
  // and reads `biometrics` only when it is called.
  const biometrics = useBiometricSignIn({ form, member, typedPassword: password, retry: () => void run(attempt) });

  useOnMount(askForTracking);
  useSubscription(onAppState, askForTracking);

  // Both steps are needed: the first clears the value that is sent, the second the text in the
  // field.
  function emptyPassword() {
    setPassword('');
    setPasswordFieldKey((count) => count + 1);
  }
  useSubscription(onIdle, emptyPassword);

  // `changeError` hides the loading cover itself, so the cover is only hidden here if there is no
  // message.
  function returnToForm({ message, errors = {}, emptiesPassword, ...details }: ReturnToForm) {
    setErrors(errors);
    if (emptiesPassword) emptyPassword();
    if (message) changeError(message, details);
    else changeLoadingVisible(false);
  }

  async function attempt() {
    setErrors({});
    changeLoadingVisible(true);
    try {
      // `startSession` is awaited inside the `try`, so its failures also end in the general
      // message.
      const outcome = await signIn({ form, member, typedPassword: password, biometrics });
      if (outcome.next === 'form') returnToForm(outcome);
      else if (outcome.next === 'code') navigation.replace('SeleccionarEnvioCodigo', outcome.params);
      else await startSession(outcome.signedIn);
    } catch (error) {
      console.log('signIn:', (error as Error).name);
      changeError('error_interno');
    }
  }

  return { setPassword, passwordFieldKey, errors, submit: () => run(attempt), biometrics, notices };
}
