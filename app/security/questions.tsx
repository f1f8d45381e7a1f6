import { QuestionButtons } from './QuestionButtons';
import { SecurityModal } from './SecurityModal';

export interface QuestionProps {
  visible: boolean;
  handleCancel?: () => void;
  handleAllow?: () => void;
  /** The back button, where it means something else than the button that declines. */
  onBack?: () => void;
}

// The parameters have each other's names.
const LOCATION = ['BUTTON_PERMITIR_NO_ALLOW_LOCATION_MODAL', 'BUTTON_NO_PERMITIR_NO_ALLOW_LOCATION_MODAL'] as const;

/** The phone can't be registered without its position: ask the member for it again? */
export function NoAllowLocationModal({ visible, handleCancel, handleAllow, onBack = handleCancel }: QuestionProps) {
  return (
    <SecurityModal
      visible={visible}
      code="no_allow_location"
      icon="Circleexclamation"
      onBack={onBack}
      otherButtons={<QuestionButtons labels={LOCATION} onDeny={handleCancel} onAllow={handleAllow} />}
    />
  );
}

const REGISTRATION = [
  'BUTTON_DENY_MODAL_NO_ACTIVAR_INGRESO_HUELLA',
  'BUTTON_CONFIRM_MODAL_NO_ACTIVAR_INGRESO_HUELLA',
] as const;

/** Without a secure device there is no signing in with finger or face: register the phone after all? */
export function NoEntryFingerprintModal({ visible, handleCancel, handleAllow, onBack = handleCancel }: QuestionProps) {
  return (
    <SecurityModal
      visible={visible}
      code="no_activar_ingreso_huella"
      icon="Circleexclamation"
      onBack={onBack}
      otherButtons={<QuestionButtons labels={REGISTRATION} onDeny={handleCancel} onAllow={handleAllow} />}
    />
  );
}
