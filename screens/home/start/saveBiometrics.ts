import { Platform } from 'react-native';

import { FirebaseEventLogger } from '@/core/analytics';
import { biometryType } from '@/platform/biometryType';
import { savePass } from '@/services/credentials';
import { signedInMember } from '@/services/signedInMember';

/** Keeps the password of the sign-in, which is in cipher form, for finger or face. Answers whether it is kept. */
export async function saveBiometrics(password: string): Promise<boolean> {
  // Asked for first: once the password is kept, nothing must fail.
  const [member, motivo] = await Promise.all([signedInMember(), biometryType()]);
  const entry = await savePass({ ...member, password });
  if (!entry || !entry.service) return false;
  void FirebaseEventLogger.reportarRegisterSecureDeviceBiometric({
    motivo,
    otroMotivo: 'true',
    sistemaOperativo: Platform.OS,
  });
  return true;
}
