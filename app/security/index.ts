export { CheckBox } from './CheckBox';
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
export { VerifyIdentityModal } from './VerifyIdentityModal';
