/*
 * Asks whether to register the phone, with two checkboxes. Accepting the terms is kept in this
 * component and unlocks the allow button. The choice not to be asked again is written to
 * `GlobalData` at each toggle, whatever the member answers afterwards.
 */
import { useState } from 'react';

import { GlobalData, parameter } from '@/core/store';

import { CheckBoxRow } from '../forms';
import { QuestionButtons } from './QuestionButtons';
import type { QuestionProps } from './questions';
import { SecurityModal } from './SecurityModal';

interface RegisterDeviceSecureModalProps extends QuestionProps {
  handleTermsAndConditions?: () => void;
}

/**
 * Going back counts as a refusal unless `onBack` is passed.
 */
export function RegisterDeviceSecureModal({
  visible,
  handleCancel,
  handleAllow,
  handleTermsAndConditions = () => {},
  onBack = handleCancel,
}: RegisterDeviceSecureModalProps) {
  const [acceptsTerms, setAcceptsTerms] = useState(false);
  // Starts unchecked whatever is stored, so the first toggle stores 'active'.
  const [dontAskAgain, setDontAskAgain] = useState(false);

  const toggleDontAskAgain = () => {
    // `dontAskAgain` still has the value from before the toggle here: false stores 'active', true
    // stores 'inactive'.
    GlobalData.setItem('dontAskAgain', dontAskAgain ? 'inactive' : 'active');
    setDontAskAgain(!dontAskAgain);
  };

  return (
    <SecurityModal
      visible={visible}
      code="modal_registro_dispositivo"
      icon="Mobile"
      onBack={onBack}
      isModalBiometrics
      otherButtons={
        <QuestionButtons
          labels={[
            'MSG_BUTTON_DENY_REGISTER_DEVICE_SECURE_BIOMETRICS',
            'MSG_BUTTON_ALLOW_REGISTER_DEVICE_SECURE_BIOMETRICS',
          ]}
          onDeny={handleCancel}
          onAllow={handleAllow}
          isLocked={!acceptsTerms}
        />
      }
    >
      <CheckBoxRow
        label={parameter('MSG_ACEPT_TERMS_CONDITIONS')}
        isChecked={acceptsTerms}
        onPress={() => setAcceptsTerms(!acceptsTerms)}
        onPressLabel={handleTermsAndConditions}
      />
      <CheckBoxRow label={parameter('MSG_REMINDER_DEVICE')} isChecked={dontAskAgain} onPress={toggleDontAskAgain} />
    </SecurityModal>
  );
}
