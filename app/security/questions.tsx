import { QuestionButtons } from './QuestionButtons';
import { SecurityModal } from './SecurityModal';

export interface QuestionProps {
  visible: boolean;
  handleCancel?: () => void;
  handleAllow?: () => void;
  onBack?: () => void;
}

// The names of these two parameters are swapped: the first one contains "NO PERMITIR".
const LOCATION_LABELS = [
  'BUTTON_PERMITIR_NO_ALLOW_LOCATION_MODAL',
  'BUTTON_NO_PERMITIR_NO_ALLOW_LOCATION_MODAL',
] as const;

/** Asks whether to try again to get the phone's location, which is required to register it. */
export function NoAllowLocationModal({ visible, handleCancel, handleAllow, onBack = handleCancel }: QuestionProps) {
  return (
    <SecurityModal
      visible={visible}
      code="no_allow_location"
      icon="Circleexclamation"
      onBack={onBack}
      otherButtons={<QuestionButtons labels={LOCATION_LABELS} onDeny={handleCancel} onAllow={handleAllow} />}
    />
  );
}

const REGISTRATION_LABELS = [
  'BUTTON_DENY_MODAL_NO_ACTIVAR_INGRESO_HUELLA',
  'BUTTON_CONFIRM_MODAL_NO_ACTIVAR_INGRESO_HUELLA',
] as const;

/** Asks again whether to register the phone, because biometric sign-in requires a secure device. */
export function NoEntryFingerprintModal({ visible, handleCancel, handleAllow, onBack = handleCancel }: QuestionProps) {
  return (
    <SecurityModal
      visible={visible}
      code="no_activar_ingreso_huella"
      icon="Circleexclamation"
      onBack={onBack}
      otherButtons={<QuestionButtons labels={REGISTRATION_LABELS} onDeny={handleCancel} onAllow={handleAllow} />}
    />
  );
}
