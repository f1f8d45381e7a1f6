/*
 * Loads what the form needs, holds the state shared with it, and turns a completed form into the
 * next route. On mount, the document types and the password policy load behind the loading
 * indicator; a change of app state refreshes the parameters first and then loads both again.
 * `continuarProceso` sends the account to `fetchCodeDelivery`, whose result is either the
 * parameters for choosing a channel or a message code. All messages share one `ModalGeneral`.
 */
import { useState } from 'react';

import { useDocumentTypes } from '@/app/forms';
import { ModalGeneral } from '@/app/message';
import { loadPasswordPolicy, PasswordRules } from '@/app/password';
import type { ScreenProps } from '@/app/routes';
import { refreshParameters, useBackButton, useMessage, useOnMount, useParameters, useSubscription } from '@/app/screen';
import { GeneralStatusBarColor, HeaderGeneral, Loading, ScreenContent } from '@/app/ui';
import { ReportEvent } from '@/core/analytics';
import { GlobalData } from '@/core/store';
import { onAppState } from '@/platform/appState';
import { isOnline } from '@/platform/network';

import { ConsultaUsuario } from './ConsultaUsuario';
import { fetchCodeDelivery, type NewPassword } from './fetchCodeDelivery';

/** Registers a new member, or replaces a forgotten password. */
export function Registro({ navigation, route }: ScreenProps<'Registro'>) {
  const { metodo, typeDocument, numeroDocumento } = route.params ?? {};
  // Any other `metodo`, including none, means password recovery.
  const isSignUp = metodo === 'Registro';
  const parameter = useParameters(GlobalData.StringConstants);
  const [isLoading, setLoading] = useState(true);
  const [regex, setRegex] = useState('');
  // `||` also replaces an empty string with 'CC'.
  const [documentType, setDocumentType] = useState(typeDocument || 'CC');
  const { message, showMessage, requireNetwork } = useMessage();
  const documentTypes = useDocumentTypes({ setLoading, showMessage });

  // Replaces the route so that going back from `Login` doesn't reopen this form, and takes along
  // the type currently selected, not the one received.
  const leave = () => navigation.replace('Login', { typeDocument: documentType });
  useBackButton(leave);

  // The two loads are independent and run together. Without a policy the previous `regex` stays,
  // so a failed reload doesn't discard a working one. The result is true only if both succeeded.
  async function load() {
    const [hasTypes, policy] = await Promise.all([documentTypes.load(), loadPasswordPolicy(parameter)]);
    if (policy) setRegex(policy);
    return hasTypes && Boolean(policy);
  }

  useOnMount(async () => {
    void ReportEvent.reportarFirebase(isSignUp ? 45 : 13);
    const isComplete = await load();
    // The indicator goes before any message is shown, and also after an incomplete load, so the
    // form becomes reachable either way.
    setLoading(false);
    // Offline, `ModalGeneral` shows its own message.
    if (!isComplete && (await isOnline())) showMessage('error_interno');
  });

  useSubscription(onAppState, async () => {
    // The refresh comes before `load`, which reads the policy through the parameters. Undefined
    // means that nothing was loaded and stays silent, while loaded parameters that couldn't be
    // saved give a message.
    const loaded = await refreshParameters();
    if (loaded && !loaded.isSaved) showMessage('error_interno');
    // A failure leaves the form as it was, so it needs no message.
    await load();
  });

  async function continuarProceso(account: NewPassword) {
    setLoading(true);
    const next = await fetchCodeDelivery(isSignUp ? 'Registro' : 'OlvidarContrasena', account);
    // An object holds route parameters, and a string is a message code. On success the indicator
    // stays until the screen is replaced; for 'msgErrorDataLogin', say, it is removed first and
    // the message follows.
    if (typeof next === 'object') return navigation.replace('SeleccionarEnvioCodigo', next);
    setLoading(false);
    showMessage(next);
  }

  return (
    <>
      <GeneralStatusBarColor gradient />
      <HeaderGeneral
        title={isSignUp ? 'Registro' : 'Recuperar mi contraseña'}
        isVisibleBack
        isVisibleClose
        onPressClose={leave}
      />
      <ScreenContent>
        <ConsultaUsuario
          isSignUp={isSignUp}
          documentType={documentType}
          changeDocumentType={setDocumentType}
          numeroDocumento={numeroDocumento}
          documentTypes={documentTypes}
          regex={regex}
          requireNetwork={requireNetwork}
          showRules={() => showMessage('fortalezaContrasena', undefined, { children: <PasswordRules /> })}
          continuarProceso={continuarProceso}
        />
      </ScreenContent>
      {isLoading && <Loading />}
      <ModalGeneral {...message} />
    </>
  );
}
