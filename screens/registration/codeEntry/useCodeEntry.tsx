/*
 * Steers the code entry from the first request to the end of the flow. On mount, the offer to
 * register the phone comes first, and its answer triggers the code request. `verify` then checks
 * the code and hands it to the flow for `metodo`. Requests and submissions pass through `run`,
 * which lets one work at a time and checks the idle lock and the connection. `isCodeUsed` and
 * `deviceAnswer` together decide what a retry still has to do, so they must change in step with
 * what the insurer has accepted.
 */
import { useState } from 'react';

import { MessageText, ModalGeneral, type ModalMessageCode } from '@/app/message';
import { isSessionLocked, type Navigation, unlockSession } from '@/app/routes';
import { useBusy, useMessage, useOnMount, useTimers } from '@/app/screen';
import { codeError, DeviceRegisteredModal } from '@/app/security';
import { type CodeDeliveryParams, useSessionStart } from '@/app/session';
import { isOnline } from '@/platform/network';
import { toPromise } from '@/services/answer';
import { getUuidApp, userKey } from '@/services/credentials';
import { registerThisPhone } from '@/services/deviceRegistration';
import { signedInMember } from '@/services/signedInMember';
import { verificationCode } from '@/services/verificationCodes';

import { acceptTerms, recoverPassword, signIn, signUp } from './flows';
import { type OfferAnswer, useDeviceOffer } from './useDeviceOffer';

export function useCodeEntry(navigation: Navigation, params: CodeDeliveryParams) {
  // Starts as true, so the screen is covered until the offer appears or the first code request has
  // ended.
  const [isLoading, setLoading] = useState(true);
  const [isSent, setSent] = useState(false);
  const [numeroVerificacion, setNumeroVerificacion] = useState('');
  const [errorCodigo, setErrorCodigo] = useState<string>();
  /** Set once the code has created the account or registered the phone. The remaining steps need no code. */
  const [isCodeUsed, setCodeUsed] = useState(false);
  const [deviceAnswer, setDeviceAnswer] = useState<OfferAnswer>({});
  // `isCodeUsed` is also true once an account has been created. The position tells the two cases
  // apart.
  const isRegistered = isCodeUsed && deviceAnswer.position !== undefined;
  const [showsRegistered, setShowsRegistered] = useState(false);

  const { message, showMessage } = useMessage();
  const { delayOnIos } = useTimers();
  const { run: runAlone } = useBusy();
  const { startSession, notices } = useSessionStart({ navigation, setLoading });
  const offer = useDeviceOffer({
    navigation,
    params,
    onAnswer: (answer) => {
      setDeviceAnswer(answer);
      void requestCode();
    },
  });
  // Nothing else requests the first code, so flows without an offer depend on `onAnswer` too.
  useOnMount(offer.ask);

  const typeDocument = params.documentType;
  // Messages listed here leave the screen when they are answered. After any other, the member
  // stays and can try again.
  const leaveAfter: Partial<Record<ModalMessageCode, () => void>> = {
    msgUsuarioRegistrado: () => navigation.replace('Registro', { metodo: 'Registro', typeDocument }),
    cambio_contrasena_exitoso: () => navigation.replace('Login', { typeDocument }),
    // The password has been changed on another phone. This screen would keep sending the old one.
    datos_incorrectos: () => navigation.replace('Login', { typeDocument }),
  };

  function notify(code: ModalMessageCode, details?: Parameters<typeof showMessage>[2]) {
    const leave = leaveAfter[code];
    setLoading(false);
    showMessage(code, leave && (() => delayOnIos(leave)), { needsAnswer: true, ...details });
  }

  // The work has to end by calling `notify`, clearing `isLoading` or leaving the screen. Otherwise
  // the screen stays covered.
  const run = (work: () => Promise<void>) =>
    runAlone(async () => {
      setLoading(true);
      // A registered phone can sign in without a code. After the idle timeout, somebody else may be holding it.
      if (isRegistered && isSessionLocked()) {
        return delayOnIos(() => navigation.replace('Login', { showMessage: true, typeDocument }));
      }
      try {
        if (await isOnline()) await work();
        else notify('no_internet_connection');
      } catch (error) {
        // Logs just the name of the error and keeps its message out of the log.
        console.log('useCodeEntry:', (error as Error).name);
        notify('error_interno');
      }
    });

  const changeCode = (typed: string) => {
    setNumeroVerificacion(typed);
    setErrorCodigo(undefined);
  };

  const requestCode = () =>
    run(async () => {
      // A code typed so far belongs to an earlier request, so it is emptied together with its
      // error.
      setNumeroVerificacion('');
      setErrorCodigo(undefined);
      const { documentNumber, documentType, methodContactMail, methodContactMovil } = params.data;
      const request = { documentNumber, documentType, methodContactMail, methodContactMovil };
      const [, isError] = await toPromise((callback) => verificationCode(request, callback));
      if (isError) return notify('error_interno');
      setSent(true);
      setLoading(false);
      // The sign-in with the registered phone has failed. The new code is for signing in without it.
      if (isRegistered) {
        setCodeUsed(false);
        setDeviceAnswer({});
      }
    });

  async function createAccount() {
    const refusal = isCodeUsed ? undefined : await signUp(params, numeroVerificacion);
    if (refusal) return notify(refusal);
    // Set before the terms are sent. If they fail, the next press skips `signUp`, which would
    // otherwise be refused because the account exists.
    setCodeUsed(true);
    const failure = await acceptTerms(params);
    if (failure) notify(failure);
    else navigation.replace('Login', { typeDocument });
  }

  async function changePassword() {
    const refusal = await recoverPassword(params, numeroVerificacion);
    if (refusal) return notify(refusal);
    const remembered = await signedInMember();
    // An empty `documentType` means that nobody is remembered, so there is no other account to
    // mention.
    const isOther = remembered.documentType !== '' && userKey(remembered) !== userKey(params);
    // "Login" remembers another member, whose account does not have the new password.
    const children = isOther && <MessageText>Para ingresar con ese documento, elige “Cambiar de cuenta”.</MessageText>;
    notify('cambio_contrasena_exitoso', { children, isModalBiometrics: true });
  }

  async function registerPhone(position: NonNullable<OfferAnswer['position']>) {
    const { documentType, documentNumber } = params;
    const registration = { documentType, documentNumber, position, verificationCode: numeroVerificacion };
    const outcome = await registerThisPhone(registration);
    if (outcome === 'refused') {
      // Without a position, the next `verify` goes straight to the sign-in, with the code that is
      // still in the state.
      setDeviceAnswer({});
      return notify('dispositivo_rechazado');
    }
    // The position is kept here, so the next attempt registers the phone again.
    if (outcome !== 'registered') return notify(outcome === 'invalid_code' ? 'codigo_Invalido' : 'error_interno');
    // The accepted code proves who the member is, so an earlier idle timeout no longer counts.
    unlockSession();
    setCodeUsed(true);
    setShowsRegistered(true);
    setLoading(false);
  }

  async function enter() {
    const { position, withoutBiometrics } = deviceAnswer;
    // Registration uses up the code and ends this round. Closing the confirmation calls `verify`
    // again, and `isCodeUsed` then leads past this line to the sign-in with the ID.
    if (position && !isCodeUsed) return registerPhone(position);

    const proof = isCodeUsed ? { idMac: await getUuidApp(params) } : { verificationCode: numeroVerificacion };
    const signedIn = await signIn(params, proof);
    // Emptied after success and failure alike, so another sign-in by code needs a newly typed one.
    setNumeroVerificacion('');
    if (typeof signedIn === 'string') return notify(signedIn);
    // `withoutBiometrics` only counts for members who have already accepted the terms.
    const isDeclined = withoutBiometrics && signedIn.login.firstAccess === 'N';
    await startSession(isDeclined ? { ...signedIn, params: { ...params, activeBiometrics: false } } : signedIn);
  }

  const flows = { Registro: createAccount, OlvidarContrasena: changePassword, Login: enter };
  const verify = () =>
    run(async () => {
      // Once the code is used the field may be empty, so checking it would block the remaining
      // steps.
      const error = isCodeUsed ? undefined : codeError(numeroVerificacion);
      setErrorCodigo(error);
      if (error) setLoading(false);
      else await flows[params.metodo]();
    });

  function closeRegistered() {
    setShowsRegistered(false);
    void verify();
  }

  return {
    isCovered: isLoading && !offer.isAsking,
    /** Set while the member is asked about registering the phone. No code has been requested yet. */
    isOffering: offer.isAsking,
    isSent,
    errorCodigo,
    changeCode,
    requestCode,
    verify,
    notices: (
      <>
        {offer.dialogs}
        <DeviceRegisteredModal visible={showsRegistered} onClose={closeRegistered} />
        {notices}
        <ModalGeneral {...message} />
      </>
    ),
  };
}
