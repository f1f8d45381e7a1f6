import { parameter } from '@/core/store';

import { SecurityModal } from './SecurityModal';

interface NoticeProps {
  visible: boolean;
  onClose?: () => void;
}

interface ClosableProps {
  visible: boolean;
  closeModal: () => void;
}

/** The member has decided against signing in with finger or face. */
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

/** The password has been stored. */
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

/** The password could not be stored. */
export function IdentityNoVerifyModal({ visible, onClose }: NoticeProps) {
  return <SecurityModal visible={visible} code="identity_no_verify" icon="Fingerprint" onPressBtn={onClose} />;
}

/** This phone is one of the member's secure devices now. */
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

/** Finger or face can only be set up by a sign-in with document and password. */
export function BiometriaInputRequiredModal({ visible, closeModal }: ClosableProps) {
  return <SecurityModal visible={visible} code="login_inputs_required" icon="Fingerprint" onPressBtn={closeModal} />;
}

/** There is no position, and no use in asking again. */
export function NeverAskAgainModal({ visible, closeModal }: ClosableProps) {
  return <SecurityModal visible={visible} code="no_allow_location" icon="Circleexclamation" onPressBtn={closeModal} />;
}
