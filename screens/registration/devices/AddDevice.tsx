/*
 * Asks the member to accept the terms before this phone can be added. It registers nothing itself:
 * the parent decides what follows each answer, and going back counts as cancelling.
 */
import { useState } from 'react';

import { MessageButton } from '@/app/buttons';
import { CheckBoxRow } from '@/app/forms';
import { SecurityModal } from '@/app/security';
import { parameter } from '@/core/store';

interface AddDeviceProps {
  handleAllow: () => void;
  handleCancel: () => void;
  openTerms: () => void;
}

export function AddDevice({ handleAllow, handleCancel, openTerms }: AddDeviceProps) {
  // The tick lasts only while the dialog is mounted. A parent that unmounts it on closing gets an
  // unticked box and a disabled "ACEPTAR" next time.
  const [acceptsTerms, setAcceptsTerms] = useState(false);
  return (
    <SecurityModal
      visible
      code="add_device"
      icon="Circleexclamation"
      iconColor="#000"
      isModalBiometrics
      onBack={handleCancel}
      otherButtons={
        <>
          <MessageButton label="CANCELAR" isSecondary onPress={handleCancel} />
          <MessageButton label="ACEPTAR" disabled={!acceptsTerms} onPress={handleAllow} />
        </>
      }
    >
      <CheckBoxRow
        label={parameter('MSG_ACEPT_TERMS_CONDITIONS')}
        isChecked={acceptsTerms}
        onPress={() => setAcceptsTerms(!acceptsTerms)}
        onPressLabel={openTerms}
      />
    </SecurityModal>
  );
}
