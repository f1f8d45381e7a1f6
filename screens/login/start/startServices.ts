import { refreshParameters } from '@/app/screen';
import { setValueFromAsyncStorage } from '@/core/store';
import { biometryType } from '@/platform/biometryType';
import { getTypeBiometry } from '@/services/biometryType';

async function noteBiometryType() {
  try {
    await setValueFromAsyncStorage('type_biometry', await biometryType());
    await setValueFromAsyncStorage('is_biometry_touch', await getTypeBiometry());
  } catch (error) {
    console.warn('noteBiometryType:', (error as Error).name);
  }
}

/** Finds out what the screens are made by: the phone's reader, and the insurer's parameters. */
export async function runStartServices() {
  await noteBiometryType();
  return refreshParameters();
}
