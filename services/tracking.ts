import { setValueToAsyncStorage } from '@/core/store';
import { askForTracking, trackingStatus } from '@/platform/tracking';

/** Asks once whether the app may track the member across other apps, and stores the answer. */
export async function getTracking(): Promise<void> {
  const status = await trackingStatus();
  if (status !== 'not-determined' && status !== 'authorized') return;
  await setValueToAsyncStorage('trackingStatus', status === 'authorized' ? status : await askForTracking());
}
