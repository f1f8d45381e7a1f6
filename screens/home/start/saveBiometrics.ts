import { Platform } from 'react-native';

import { FirebaseEventLogger } from '@/core/analytics';
import { biometryType } from '@/platform/biometryType';
import { savePass } from '@/services/credentials';
import { signedInMember } from '@/services/signedInMember';

export async function saveBiometrics(password: string): Promise<void> {
  // Read these first, because nothing may fail after the password has been saved.
  const [member, motivo] = await Promise.all([signedInMember(), biometryType()]);
  await savePass({ ...member, password });
  void FirebaseEventLogger.reportarRegisterSecureDeviceBiometric({
    motivo,
    otroMotivo: 'true',
    sistemaOperativo: Platform.OS,
  });
}
