/*
 * Chooses between the two sign-in forms and holds what both of them share: the loading overlay,
 * the message modal and the chosen document type. On mount it reads three stored values together,
 * and until they have arrived neither form is rendered, only the overlay. A remembered member gets
 * `Inactivityform`, anyone else gets `LoginForm`. Both receive the same `host`, through which they
 * navigate, switch the overlay and report errors.
 */
import { useState } from 'react';

import { MessageButton } from '@/app/buttons';
import { useDocumentTypes } from '@/app/forms';
import { MessageText, ModalGeneral } from '@/app/message';
import type { ScreenProps } from '@/app/routes';
import { refreshParameters, useBackButton, useMessage, useOnMount, useSubscription, useTimers } from '@/app/screen';
import { Loading } from '@/app/ui';
import { constantesLocales } from '@/core/constants';
import { getValueFromAsyncStorage } from '@/core/store';
import { onAppState } from '@/platform/appState';
import { exitApp } from '@/platform/backButton';
import type { Persona } from '@/services/types';

import { Inactivityform } from './Inactivityform';
import { LoginForm } from './LoginForm';
import { LoginFrame } from './LoginFrame';
import type { SignInHost } from './useSignIn';

const { KEY_FOTO_USER, KEY_PERSONA, KEY_TIPO_DOCUMENTO } = constantesLocales;

interface Remembered {
  userData: Persona;
  fotoUser?: string;
}

export function Login({ navigation, route }: ScreenProps<'Login'>) {
  const [isLoading, setLoading] = useState(true);
  /** Null if no member is remembered. Undefined until this is known. */
  const [remembered, setRemembered] = useState<Remembered | null>();
  // Kept here and not in `LoginForm`, because the stored type is read here and `register` passes
  // the current choice on.
  const [typeDocument, setTypeDocument] = useState('CC');
  const { message, showMessage, hideMessage } = useMessage();
  const documentTypes = useDocumentTypes({ setLoading, showMessage });
  const { delayOnIos } = useTimers();

  useBackButton(exitApp);

  // Loads today's parameters for the screens that open after the sign-in.
  useOnMount(refreshParameters);
  useSubscription(onAppState, (isInFront) => {
    if (isInFront) void refreshParameters();
  });

  useOnMount(async () => {
    // The results come in the order of the keys, whichever read finishes first, so the names on
    // the left must keep the same order as the list.
    const [fotoUser, userData, type] = await Promise.all(
      [KEY_FOTO_USER, KEY_PERSONA, KEY_TIPO_DOCUMENTO].map(getValueFromAsyncStorage),
    );
    // A stored `Persona` counts only if it has `datosBasicosGenericos`. An empty object leads to
    // `LoginForm`.
    const isKnown = Boolean(userData?.datosBasicosGenericos);
    // For an unknown member the type in the route wins over the stored one: with "TI" in the route
    // and "CC" stored, the form starts with "TI". For a known member the route's type is left out
    // here and reaches `Inactivityform` as `nextType`.
    setTypeDocument((!isKnown && route.params?.typeDocument) || type || 'CC');
    setRemembered(isKnown ? { userData, fotoUser } : null);
    setLoading(false);
    if (isKnown && route.params?.showMessage) showMessage('inactivity');
    // Report no failure here: the message could cover a running sign-in. Pressing the field loads the types again.
    if (!isKnown) await documentTypes.load();
  });

  function register(metodo: 'Registro' | 'OlvidarContrasena') {
    hideMessage();
    delayOnIos(() => navigation.replace('Registro', { metodo, typeDocument }));
  }

  const changeError: SignInHost['changeError'] = (code, { withForgot, hint } = {}) => {
    const isUnknown = code === 'no_registered_login';
    // Has an effect only if `otherButtons` is shown. For example, "changes_password_expired" with
    // `withForgot` offers "Olvidé mi contraseña" and "CANCELAR".
    const closeLabel = code === 'changes_password_expired' || isUnknown ? 'CANCELAR' : 'ACEPTAR';
    setLoading(false);
    showMessage(code, undefined, {
      children: hint && <MessageText>{hint}</MessageText>,
      isModalBiometrics: true,
      otherButtons: (withForgot || isUnknown) && (
        <>
          {isUnknown ? (
            <MessageButton label="Registrarse ahora" onPress={() => register('Registro')} />
          ) : (
            <MessageButton label="Olvidé mi contraseña" onPress={() => register('OlvidarContrasena')} />
          )}
          <MessageButton label={closeLabel} onPress={hideMessage} />
        </>
      ),
    });
  };

  const host: SignInHost = { navigation, changeLoadingVisible: setLoading, changeError };
  return (
    <>
      <LoginFrame>
        {remembered && <Inactivityform {...host} {...remembered} nextType={route.params?.typeDocument} />}
        {remembered === null && (
          <LoginForm
            {...host}
            documentTypes={documentTypes}
            typeDocument={typeDocument}
            changeDocumentType={setTypeDocument}
          />
        )}
      </LoginFrame>
      {isLoading && <Loading />}
      <ModalGeneral {...message} />
    </>
  );
}
