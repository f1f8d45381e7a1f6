import type { ReactNode } from 'react';

export type SignInFormKind =
  /** The full form, where the document is typed. */
  | 'login'
  /** The form of a remembered member. */
  | 'returning';

export interface Member {
  documentType: string;
  /** As typed or stored. */
  documentNumber: string;
}

export interface BiometricSignInOptions {
  form: SignInFormKind;
  /** Whoever the form is about at the moment. What is found out about another one no longer counts. */
  member: Member;
  /** What stands in the password field. */
  typedPassword: string;
  /** Starts a new sign-in. */
  retry: () => void;
}

export interface BiometryData {
  /** Whether passwords are unlocked on this phone; null when that was never decided. */
  useBiometrics: boolean | null;
  /** The switch. */
  active: boolean;
  /** What the phone can read, as the credential store names it; null when nothing. */
  type: string | null;
  /** The member has closed the notice of a locked reader: the switch is gone until the state is loaded again. */
  permanentlyLocked: boolean;
  /** Whether a password of the member is stored; null until that is known. */
  userInKeyChain: boolean | null;
}

/** How an unlock ended. */
export type Unlock =
  /** The stored password, in cipher form. It never enters the password field, and is never encrypted again. */
  | { answer: 'success'; password: string }
  /** Nothing was to be unlocked: the sign-in goes on with the typed password. */
  | { answer: 'NotUseBiometrics' | 'Not Found' }
  /** The sign-in ends here. The member cancelled, or a notice is open, or the switch has gone off. */
  | { answer: 'TooManyAttempts' }
  /** An unexpected failure. Whoever asked tells the member, or goes on with the typed password. */
  | { answer: 'failed' };

/** What `useBiometricSignIn(options)` gives to a sign-in form. */
export interface BiometricSignIn {
  biometryData: BiometryData;
  /** The stored password will be used: the form has no password field then. */
  hidesPassword: boolean;
  /** Whether the phone can read a finger or a face now. Rejects when the phone cannot tell. */
  checkBiometryAvailability(): Promise<boolean>;
  /** Has the member unlock the stored password. Never rejects. */
  authenticateWithBiometry(): Promise<Unlock>;
  /** Turns the switch off, so that the password field shows. */
  turnOff(): void;
  /** The insurer has refused the password, which is in cipher form: turns the switch off. Never rejects. */
  passwordRefused(password: string): Promise<void>;
  /** Hint, card with the switch, and notices. They stand above the sign-in button. */
  controls: ReactNode;
}
