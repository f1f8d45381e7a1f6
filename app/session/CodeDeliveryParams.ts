import type { ContactCheckRequest } from '@/services/verificationCodes';

interface ContactCheck extends ContactCheckRequest {
  documentNumber: string;
}

export interface CodeDeliveryParams extends ContactCheck {
  metodo: 'Login' | 'Registro' | 'OlvidarContrasena';
  /** The partly hidden e-mail address and phone number that codes can be sent to. The insurer may leave out one. */
  eMail?: string;
  movil?: string;
  /** Encrypted. */
  password: string;
  /** The request body of the account check. */
  data: ContactCheck;
  back: 'Login' | 'Registro';

  // The following are only set for sign-ins.
  messageKey?: 'registerDevice' | 'login';
  activeBiometrics?: boolean;
  /** Whether this phone is a secure device, which needs no code. */
  inSecureDevice?: boolean;
}
