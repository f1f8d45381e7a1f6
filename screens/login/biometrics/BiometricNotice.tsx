/*
 * Maps the current biometric notice to its modal and connects the modal's buttons to the two
 * callbacks. `onRetry` is used only after too many attempts, where the member can also choose the
 * password instead.
 */
import {
  BiometriaInputRequiredModal,
  LockOutPermanentModal,
  SecurityModal,
  TooManyAttemptsTryAgainModal,
} from '@/app/security';

export type Notice = 'inputsRequired' | 'tooManyAttempts' | 'lockout' | 'refused';

interface BiometricNoticeProps {
  notice: Notice;
  onClose: () => void;
  onRetry: () => void;
}

export function BiometricNotice({ notice, onClose, onRetry }: BiometricNoticeProps) {
  // There is no default case, so a new `Notice` shows nothing until it is added here.
  switch (notice) {
    case 'inputsRequired':
      return <BiometriaInputRequiredModal visible closeModal={onClose} />;
    case 'tooManyAttempts':
      return <TooManyAttemptsTryAgainModal visible onTryAgainIn30Seconds={onRetry} onEnterWithPassword={onClose} />;
    case 'lockout':
      return <LockOutPermanentModal visible onClose={onClose} />;
    case 'refused':
      return <SecurityModal visible code="biometry_auth_failed" icon="Fingerprint" isFailure onPressBtn={onClose} />;
  }
}
