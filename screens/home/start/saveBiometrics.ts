import { Platform } from 'react-native';

import { FirebaseEventLogger } from '@/core/analytics';
import { biometryType } from '@/platform/biometryType';
import { savePass } from '@/services/credentials';
import { signedInMember } from '@/services/signedInMember';

/** Keeps the password of the sign-in, which is in cipher form, for finger or face. */
export async function saveBiometrics(password: string): Promise<void> {
  // Asked for first: once the password is kept, nothing must fail.
  const [member, motivo] = await Promise.all([signedInMember(), biometryType()]);
  await savePass({ ...member, password });
  void FirebaseEventLogger.reportarRegisterSecureDeviceBiometric({
    motivo,
    otroMotivo: 'true',
    sistemaOperativo: Platform.OS,
  });
}
