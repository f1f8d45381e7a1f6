/*
 * Shows short notices, each with its own message code and icon. The parent decides on `visible`,
 * and its callback is passed on as `onPressBtn`, with no separate handler for going back. Some
 * notices take the button's text from a parameter, and the others leave it to `ModalGeneral`.
 */
import { parameter } from '@/core/store';

import { SecurityModal } from './SecurityModal';

interface NoticeProps {
  visible: boolean;
  onClose?: () => void;
}

/**
 * Like `NoticeProps`, but the callback has another name and is required.
 */
interface ClosableProps {
  visible: boolean;
  closeModal: () => void;
}

/**
 * Counts as a failure although the member chose it, so the icon and title are red.
 */
export function ActivationCanceledModal({ visible, onClose }: NoticeProps) {
  return (
    <SecurityModal
      visible={visible}
      code="activation_canceled"
      icon="Fingerprint"
      isFailure
      messageButtonDefault={parameter('MSG_BUTTON_DEFAULT_ACTIVATION_CANCELED')}
      onPressBtn={onClose}
    />
  );
}

export function ActivationSuccessfullModal({ visible, onClose }: NoticeProps) {
  return (
    <SecurityModal
      visible={visible}
      code="successfull_activation"
      icon="Fingerprint"
      messageButtonDefault={parameter('MSG_BUTTON_DEFAULT_ACTIVATION_SUCCESSFULL')}
      onPressBtn={onClose}
    />
  );
}

/** Shown when the password for biometric sign-in could not be stored. */
export function IdentityNoVerifyModal({ visible, onClose }: NoticeProps) {
  return <SecurityModal visible={visible} code="identity_no_verify" icon="Fingerprint" onPressBtn={onClose} />;
}

/**
 * The callback is required here, because `VerificationModalCode` relies on it to end the
 * registration.
 */
export function DeviceRegisteredModal({ visible, onClose }: Required<NoticeProps>) {
  return (
    <SecurityModal
      visible={visible}
      code="device_registered"
      icon="Circlecheck"
      messageButtonDefault={parameter('MSG_BUTTON_DEFAULT_DEVICE_REGISTERED')}
      onPressBtn={onClose}
    />
  );
}

export function BiometriaInputRequiredModal({ visible, closeModal }: ClosableProps) {
  return <SecurityModal visible={visible} code="login_inputs_required" icon="Fingerprint" onPressBtn={closeModal} />;
}

/** Shown when the phone's location is unavailable and asking again would not help. */
export function NeverAskAgainModal({ visible, closeModal }: ClosableProps) {
  // Has the same message code as `NoAllowLocationModal`, but no buttons to deny or allow another
  // try.
  return <SecurityModal visible={visible} code="no_allow_location" icon="Circleexclamation" onPressBtn={closeModal} />;
}
