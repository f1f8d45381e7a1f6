/*
 * Asks whether to turn on biometric sign-in, and ends with a notice that matches the answer.
 * `step` goes from 'question' to 'canceled' or 'stored', and from there to 'closed'. A failed save
 * leaves `step` as it is and sets `hasFailed` instead, so the member can try again or cancel once
 * the failure notice is closed.
 */
import { useState } from 'react';

import { useBusy } from '../screen';
import { ActivationCanceledModal, ActivationSuccessfullModal, IdentityNoVerifyModal } from './notices';
import { QuestionButtons } from './QuestionButtons';
import { SecurityModal } from './SecurityModal';

interface VerifyIdentityModalProps {
  /** Only read on mount. To close the dialog, unmount it. */
  visible: boolean;
  /** Throws if the password can't be stored. */
  handleSaveBiometrics: () => Promise<void>;
}

export function VerifyIdentityModal({ visible, handleSaveBiometrics }: VerifyIdentityModalProps) {
  const [step, setStep] = useState<'question' | 'canceled' | 'stored' | 'closed'>(visible ? 'question' : 'closed');
  // Not a value of `step`, because the question has to stay open while the failure notice is
  // shown.
  const [hasFailed, setFailed] = useState(false);
  const { isBusy, run } = useBusy();

  const cancel = () => setStep('canceled');
  const close = () => setStep('closed');

  // The rejection is handled here, so `run` gets a promise that resolves in both cases.
  const save = () =>
    handleSaveBiometrics().then(
      () => setStep('stored'),
      () => setFailed(true),
    );

  return (
    <>
      <SecurityModal
        visible={step === 'question'}
        code="verify_identity"
        icon="Fingerprintdegraded"
        onBack={cancel}
        otherButtons={
          <QuestionButtons
            labels={['MSG_BUTTON_DENY_VERIFY_IDENTITY_BIOMETRICS', 'MSG_BUTTON_ALLOW_VERIFY_IDENTITY_BIOMETRICS']}
            onDeny={cancel}
            onAllow={() => void run(save)}
            isBusy={isBusy}
          />
        }
      />
      {step === 'canceled' && <ActivationCanceledModal visible onClose={close} />}
      {step === 'stored' && <ActivationSuccessfullModal visible onClose={close} />}
      {step === 'question' && hasFailed && <IdentityNoVerifyModal visible onClose={() => setFailed(false)} />}
    </>
  );
}
