import { loadSavedParameters, refreshParameters } from '@/app/screen';
import { setValueFromAsyncStorage } from '@/core/store';
import { withTimeout } from '@/core/withTimeout';
import { biometryType } from '@/platform/biometryType';
import { getTypeBiometry } from '@/services/biometryType';

// A poor connection needs less than half of this time. Parameters that arrive later are still used, and screens that
// can't do without them request them again.
const PARAMETERS_TIMEOUT_MS = 8000;

async function noteBiometryType() {
  try {
    await setValueFromAsyncStorage('type_biometry', await biometryType());
    await setValueFromAsyncStorage('is_biometry_touch', await getTypeBiometry());
  } catch (error) {
    console.warn('noteBiometryType:', (error as Error).name);
  }
}

/** Set `takesSaved` if the next screen loads new parameters itself. */
export async function runStartServices(takesSaved = false) {
  await noteBiometryType();
  if (takesSaved && (await loadSavedParameters())) return undefined;
  return withTimeout(refreshParameters(), PARAMETERS_TIMEOUT_MS, undefined).catch(() => undefined);
}
