import type { ReactNode } from 'react';

export type SignInFormKind =
  | 'login'
  /** The form for a remembered member. */
  | 'returning';

export interface Member {
  documentType: string;
  documentNumber: string;
}

export interface BiometricSignInOptions {
  form: SignInFormKind;
  member: Member;
  typedPassword: string;
  retry: () => void;
}

export interface BiometryData {
  /** True if this phone has ever stored a password for biometric sign-in. Otherwise null. */
  useBiometrics: boolean | null;
  /** Whether the switch for biometric sign-in is on. */
  active: boolean;
  /** The biometric type as the credential store names it, such as "FaceID". Null if there is none. */
  type: string | null;
  /** Set once the member has closed the notice about a locked sensor. Hides the switch until the state is reloaded. */
  permanentlyLocked: boolean;
  /** Null until the stored passwords have been checked. */
  userInKeyChain: boolean | null;
}

export type Unlock =
  /** The stored password is encrypted already. Don't encrypt it again, and don't put it into the password field. */
  | { answer: 'success'; password: string }
  /** There was nothing to unlock. The sign-in continues with the typed password. */
  | { answer: 'NotUseBiometrics' | 'Not Found' }
  /** The sign-in ends: the member has cancelled, a notice is open, or the switch has been turned off. */
  | { answer: 'TooManyAttempts' }
  | { answer: 'failed' };

export interface BiometricSignIn {
  biometryData: BiometryData;
  /** Set if the stored password will be used. */
  hidesPassword: boolean;
  /** Whether the phone can check a fingerprint or face now. Rejects if the phone can't tell. */
  checkBiometryAvailability(): Promise<boolean>;
  /** Never rejects. */
  authenticateWithBiometry(): Promise<Unlock>;
  turnOff(): void;
  /** Call this with the encrypted password if the insurer refuses it. Never rejects. */
  passwordRefused(password: string): Promise<void>;
  controls: ReactNode;
}
