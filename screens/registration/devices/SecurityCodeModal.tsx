/*
 * Lets the member choose a stored phone or email for the security code, sends it, and then opens
 * the code entry on top. The contacts are read from storage on mount, and the first modal stays
 * hidden until they arrive. Accepting runs `sendVerificationCode`, which needs a position before
 * it requests a code. Success sets `isCodeSent`, while a missing position or a failed request
 * leads to `onEnd`.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { CircularCheckInput } from '@/app/forms';
import { ModalGeneral } from '@/app/message';
import { useBusy, useMessage, useOnMount } from '@/app/screen';
import { QuestionButtons, SecurityModal, useLocationQuestion, VerificationModalCode } from '@/app/security';
import { constantesLocales } from '@/core/constants';
import { getValueFromAsyncStorage } from '@/core/store';
import { sendRegistrationCode } from '@/services/deviceRegistration';

const { KEY_VERIFICATION_CODE_EMAIL, KEY_VERIFICATION_CODE_PHONE } = constantesLocales;

interface SecurityCodeModalProps {
  handleCancel: () => void;
  /** Also called if the registration has failed. */
  onEnd: () => void;
}

export function SecurityCodeModal({ handleCancel, onEnd }: SecurityCodeModalProps) {
  // Undefined means that storage hasn't been read yet, which differs from a finished read that
  // found no contacts.
  const [contacts, setContacts] = useState<{ phone: unknown; email: unknown }>();
  // Stays undefined until the member presses an option, so that the default can depend on the
  // contacts loaded later.
  const [choice, setChoice] = useState<'phone' | 'email'>();
  const [isCodeSent, setCodeSent] = useState(false);
  const { message, showMessage } = useMessage();
  const { locate, questions } = useLocationQuestion();
  const { isBusy, run } = useBusy();

  useOnMount(async () => {
    // The results keep the order of the keys, so phone has to come first in both arrays.
    const [phone, email] = await Promise.all(
      [KEY_VERIFICATION_CODE_PHONE, KEY_VERIFICATION_CODE_EMAIL].map(getValueFromAsyncStorage),
    );
    setContacts({ phone, email });
  });

  const onlyByEmail = Boolean(contacts?.email) && !contacts?.phone;
  // An explicit choice wins over the default. With only an email stored, the default is 'email'
  // and this is false; with both or neither, it is 'phone' and this is true.
  const toPhone = (choice ?? (onlyByEmail ? 'email' : 'phone')) === 'phone';

  async function sendVerificationCode() {
    // The registration needs a position, so without one, no code is sent.
    const position = await locate();
    // `locate` reports a missing position as a string, and that ends the flow here.
    if (typeof position === 'string') return onEnd();
    // Cancelling the code entry sets `isCodeSent` back to false, which returns the member to the
    // choice of channel.
    if (await sendRegistrationCode(toPhone)) setCodeSent(true);
    else showMessage('error_interno', onEnd, { needsAnswer: true });
  }

  return (
    <>
      <SecurityModal
        visible={contacts !== undefined}
        code="security_code_modal"
        icon="Circleexclamation"
        isModalBiometrics
        onBack={isBusy ? undefined : handleCancel}
        otherButtons={
          <QuestionButtons
            labels={[
              'MSG_BUTTON_CANCEL_SECURITY_CODE_MODAL_BIOMETRICS',
              'MSG_BUTTON_SEND_SECURITY_CODE_MODAL_BIOMETRICS',
            ]}
            onDeny={handleCancel}
            onAllow={() => void run(sendVerificationCode)}
            isBusy={isBusy}
          />
        }
      >
        <View role="radiogroup">
          {Boolean(contacts?.phone) && (
            <CircularCheckInput text={String(contacts?.phone)} isChecked={toPhone} onPress={() => setChoice('phone')} />
          )}
          {Boolean(contacts?.email) && (
            <CircularCheckInput
              text={String(contacts?.email)}
              isChecked={!toPhone}
              onPress={() => setChoice('email')}
            />
          )}
        </View>
      </SecurityModal>
      {questions}
      {isCodeSent && (
        <VerificationModalCode methodContactIsPhone={toPhone} handleCancel={() => setCodeSent(false)} onEnd={onEnd} />
      )}
      <ModalGeneral {...message} />
    </>
  );
}
