import type { ReactNode } from 'react';

export type SignInFormKind =
  /** The full form with document and password. */
  | 'login'
  /** The form for a remembered member. */
  | 'returning';

export interface Member {
  documentType: string;
  documentNumber: string;
}

export interface BiometricSignInOptions {
  form: SignInFormKind;
  /** The member whose document is in the form. Late results for another document are ignored. */
  member: Member;
  typedPassword: string;
  /** Starts the sign-in again. */
  retry: () => void;
}

export interface BiometryData {
  /** True if this phone has ever stored a password for biometric sign-in. Otherwise null. */
  useBiometrics: boolean | null;
  /** Whether the switch is on. */
  active: boolean;
  /** The biometric type as the credential store names it, such as "FaceID". Null if there is none. */
  type: string | null;
  /** Set once the member has closed the notice about a locked sensor. Hides the switch until the state is reloaded. */
  permanentlyLocked: boolean;
  /** Whether the member's password is stored. Null until this is known. */
  userInKeyChain: boolean | null;
}

/** The result of unlocking the stored password. */
export type Unlock =
  /** The stored password is encrypted already. Don't encrypt it again, and don't put it into the password field. */
  | { answer: 'success'; password: string }
  /** There was nothing to unlock. The sign-in continues with the typed password. */
  | { answer: 'NotUseBiometrics' | 'Not Found' }
  /** The sign-in ends: the member has cancelled, a notice is open, or the switch has been turned off. */
  | { answer: 'TooManyAttempts' }
  /** An unexpected failure. The caller shows an error or continues with the typed password. */
  | { answer: 'failed' };

/** The return value of `useBiometricSignIn`. */
export interface BiometricSignIn {
  biometryData: BiometryData;
  /** Set if the stored password will be used. The form then hides its password field. */
  hidesPassword: boolean;
  /** Whether the phone can check a fingerprint or face now. Rejects if the phone can't tell. */
  checkBiometryAvailability(): Promise<boolean>;
  /** Asks the member to unlock the stored password. Never rejects. */
  authenticateWithBiometry(): Promise<Unlock>;
  /** Turns the switch off, so that the password field appears. */
  turnOff(): void;
  /** Call this with the encrypted password if the insurer refuses it. Turns the switch off. Never rejects. */
  passwordRefused(password: string): Promise<void>;
  /** The hint, the switch and the notices. Render them above the sign-in button. */
  controls: ReactNode;
}
