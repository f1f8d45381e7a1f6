import type { ContactCheckRequest } from '@/services/verificationCodes';

interface ContactCheck extends ContactCheckRequest {
  documentNumber: string;
}

/** What the screens of the one-time code are opened with. */
export interface CodeDeliveryParams extends ContactCheck {
  metodo: 'Login' | 'Registro' | 'OlvidarContrasena';
  /** Where a code can go, partly hidden. The insurer can leave one out. */
  eMail?: string;
  movil?: string;
  /** In cipher form. */
  password: string;
  /** The body with which the insurer was asked about the account. */
  data: ContactCheck;
  /** Where the back button leads. */
  back: 'Login' | 'Registro';

  // Of a sign-in alone
  messageKey?: 'registerDevice' | 'login';
  /** The switch for a biometric sign-in is on. */
  activeBiometrics?: boolean;
  /** No code is needed from this phone. */
  inSecureDevice?: boolean;
}
