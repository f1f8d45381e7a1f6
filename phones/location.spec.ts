/*
 * Covers two ways in which asking for the location can hang while a phone is being registered.
 * Neither test checks more than `signIn`, which can finish only if the app recovers.
 */
import { test } from './fixtures';
import { signIn } from './steps';

test('an iPhone can be registered even if it is locked while it asks for the location', async ({
  startPhone,
  platform,
}) => {
  test.skip(platform !== 'ios', 'Android keeps its question.');
  const request = 'ExpoLocation.requestForegroundPermissionsAsync';
  const phone = startPhone();
  phone.answer(request, async () => {
    // Replaces the answer for the next request, so the app gets its permission only by asking
    // again after it returns.
    phone.answer(request, async () => ({ status: 'granted', granted: true, canAskAgain: true }));
    phone.emit('appStateDidChange', { app_state: 'inactive' });
    await phone.toBackground();
    await phone.toForeground();
    // iOS has closed the dialog, and never resolves the request.
    return new Promise(() => {});
  });
  await signIn(phone);
});

test('an Android phone can be registered even if it only finds its location with lower accuracy', async ({
  startPhone,
  platform,
}) => {
  test.skip(platform !== 'android', 'iPhones lower the accuracy by themselves.');
  const position = { coords: { latitude: 4.65, longitude: -74.06 }, timestamp: Date.now() };
  const isHigh = (accuracy: number) => accuracy > 3;
  const phone = startPhone({
    answers: {
      'ExpoLocation.getCurrentPositionAsync': ({ accuracy }) =>
        isHigh(accuracy) ? new Promise(() => {}) : Promise.resolve(position),
    },
  });
  await signIn(phone);
});
