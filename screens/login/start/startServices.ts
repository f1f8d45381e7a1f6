import { refreshParameters, takeSavedParameters } from '@/app/screen';
import { setValueFromAsyncStorage } from '@/core/store';
import { withTimeout } from '@/core/withTimeout';
import { biometryType } from '@/platform/biometryType';
import { getTypeBiometry } from '@/services/biometryType';

/**
 * In milliseconds; a poor connection needs less than half of it. Parameters that come later still count, and a screen
 * that cannot do without them asks again.
 */
const PARAMETERS_TIMEOUT_MS = 8000;

async function noteBiometryType() {
  try {
    await setValueFromAsyncStorage('type_biometry', await biometryType());
    await setValueFromAsyncStorage('is_biometry_touch', await getTypeBiometry());
  } catch (error) {
    console.warn('noteBiometryType:', (error as Error).name);
  }
}

/**
 * Finds out what the screens are made by: the phone's reader, and the insurer's parameters. `takesSaved`: the next
 * screen fetches these itself, so that those of an earlier start do until then.
 */
export async function runStartServices(takesSaved = false) {
  await noteBiometryType();
  if (takesSaved && (await takeSavedParameters())) return undefined;
  return withTimeout(refreshParameters(), PARAMETERS_TIMEOUT_MS, undefined).catch(() => undefined);
}
