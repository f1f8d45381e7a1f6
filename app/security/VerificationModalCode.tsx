/*
 * Lets the signed-in member type the code they were sent, and registers the phone with it.
 * `register` goes through the connection, the form of the code and the location before it sends
 * the request, and stops at the first one that is missing. The outcome leads to the success
 * dialog, or to an error message with the form still open for another try. Registering and
 * requesting a new code have separate busy states, so one doesn't disable the button of the other.
 */
import { useId, useState } from 'react';

import { parameter } from '@/core/store';
import { isOnline } from '@/platform/network';
import { registerThisPhone, sendRegistrationCode } from '@/services/deviceRegistration';
import { signedInMember } from '@/services/signedInMember';

import { LinkButton, MessageButton } from '../buttons';
import { FieldMessage } from '../forms';
import { ModalGeneral } from '../message';
import { useBusy, useMessage } from '../screen';
import { colores } from '../ui';
import { codeError } from './codeError';
import { CodeVerificationForm } from './CodeVerificationForm';
import { Counter } from './Counter';
import { DeviceRegisteredModal } from './notices';
import { SecurityModal } from './SecurityModal';
import { useLocationQuestion } from './useLocationQuestion';

interface VerificationModalCodeProps {
  /** Whether the code was sent to the member's phone rather than by e-mail. */
  methodContactIsPhone: boolean;
  /**
   * Not called while a registration runs, because both ways back are disabled then.
   */
  handleCancel: () => void;
  /** Called when the phone has been registered, or can't be. */
  onEnd: () => void;
}

/** Registers this phone as a secure device, with a code that was just sent to the signed-in member. */
export function VerificationModalCode({ methodContactIsPhone, handleCancel, onEnd }: VerificationModalCodeProps) {
  const errorId = useId();
  // Read once, when the dialog mounts, so a `Counter` that mounts later or again still counts from
  // that time.
  const [sentAt] = useState(Date.now);
  const [canAskForCode, setCanAskForCode] = useState(false);
  const [code, setCode] = useState('');
  const [error, setError] = useState('');
  const [isRegistered, setRegistered] = useState(false);
  const { message, showMessage } = useMessage();
  const { locate, questions } = useLocationQuestion();
  const registration = useBusy();
  const request = useBusy();

  async function register() {
    // `ModalGeneral` already says that the device is offline.
    if (!(await isOnline())) return;
    // A valid code gives '', which also clears the message of an earlier try.
    const invalid = codeError(code) ?? '';
    setError(invalid);
    if (invalid) return;

    const position = await locate();
    // A string instead of a position means that there is no location. The phone can't be
    // registered without one, so the dialog ends.
    if (typeof position === 'string') return onEnd();
    const outcome = await registerThisPhone({ ...(await signedInMember()), position, verificationCode: code });
    // `onEnd` has to wait until the member closes the success dialog, because the parent may
    // unmount this component then.
    if (outcome === 'registered') return setRegistered(true);
    // "refused" also counts as an invalid code, because expired and used codes cause it.
    if (outcome !== 'failed') setCode('');
    // After 'failed' the code is kept, so the same one can be sent again. After a refusal it is
    // empty, and `codeError` stops the next try until a code is typed.
    showMessage(outcome === 'failed' ? 'error_interno' : 'codigo_Invalido', undefined, { needsAnswer: true });
  }

  // The old error goes away with the first change. The new text is not checked before it is
  // submitted.
  const change = (typed: string) => {
    setCode(typed);
    setError('');
  };
  // Shared by the accept button and the submit key of the field.
  const verificarMetodo = () => void registration.run(register);
  const codigoConfirmacion = () => void request.run(() => sendRegistrationCode(methodContactIsPhone));

  // The location questions, the success dialog and the messages are siblings of the main dialog,
  // which stays visible until the parent unmounts this component.
  return (
    <>
      <SecurityModal
        visible
        code="verificationModalCode"
        icon="Circleexclamation"
        isModalBiometrics
        isModalCodeSecurityFromDispSeguros={`%Revisa tu ${methodContactIsPhone ? 'celular' : 'correo'}%`}
        onBack={registration.isBusy ? undefined : handleCancel}
        otherButtons={
          <>
            <MessageButton label="REGRESAR" isSecondary disabled={registration.isBusy} onPress={handleCancel} />
            <MessageButton
              label="ACEPTAR"
              disabled={registration.isBusy}
              isBusy={registration.isBusy}
              onPress={verificarMetodo}
            />
          </>
        }
      >
        <CodeVerificationForm
          numberOfInputs={6}
          defaultValue={code}
          updateValue={change}
          submit={verificarMetodo}
          errorId={errorId}
        />
        <FieldMessage id={errorId} error={error} color={colores.coloresDeServicio.rojoError} />
        <Counter startedAt={sentAt} disablePresentCode={() => setCanAskForCode(true)} />
        <LinkButton
          label={parameter('MSG_NO_RECEICE_CODE_CONFIRMATION')}
          disabled={!canAskForCode || request.isBusy}
          onPress={codigoConfirmacion}
        />
      </SecurityModal>
      {questions}
      {isRegistered && <DeviceRegisteredModal visible onClose={onEnd} />}
      <ModalGeneral {...message} />
    </>
  );
}
