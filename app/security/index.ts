export { codeError } from './codeError';
export { CodeVerificationForm } from './CodeVerificationForm';
export { Counter } from './Counter';
export { LockOutPermanentModal, TooManyAttemptsTryAgainModal } from './lockouts';
export {
  ActivationCanceledModal,
  ActivationSuccessfullModal,
  BiometriaInputRequiredModal,
  BiometriaInputRequiredModal as LoginInputsRequiredBiometryModal,
  DeviceRegisteredModal,
  IdentityNoVerifyModal,
  NeverAskAgainModal,
} from './notices';
export { NoAllowLocationModal, NoEntryFingerprintModal } from './questions';
export { QuestionButtons } from './QuestionButtons';
export { RegisterDeviceSecureModal } from './RegisterDeviceSecureModal';
export { SecurityModal } from './SecurityModal';
export { VerificationModalCode } from './VerificationModalCode';
export { VerifyIdentityModal } from './VerifyIdentityModal';
export { useLocationQuestion } from './useLocationQuestion';
