/*
 * Tests uploads to the file server down to `fetch`, which is replaced, so the real request code
 * runs too. The tests cover which links may receive credentials, how files are put into the form,
 * and when an upload is given up. They share the `send` spy and its recorded calls, so their order
 * matters.
 */
import { configuracionAmbiente } from '@/core/environment';

import { fileServerHeaders, submitFilesMft, uploadFilesMft } from './fileServer';

const { URL_MFT_API } = configuracionAmbiente;

/**
 * Creates a new response per call, because the body of a `Response` can be read only once.
 */
const send = jest.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response('{}'));

test('the credentials are never sent to another server', async () => {
  const { host } = new URL(URL_MFT_API);
  // The first three links contain the right host in the wrong place: in the path, at the start of
  // a longer domain, and as a user name before "@". The last one is no absolute URL, so parsing it
  // throws.
  const links = [`https://files.example/${host}`, `http://${host}.example/`, `http://${host}@files.example/`, '/x'];
  for (const link of links) {
    await expect(uploadFilesMft(link, fileServerHeaders(), [])).rejects.toThrow();
    await expect(submitFilesMft(link, fileServerHeaders(), {})).rejects.toThrow();
  }
  expect(send).not.toHaveBeenCalled();
});

test('the form contains files in the format that phones need to upload them', async () => {
  // React Native's `FormData`, which differs from the one in Node.js.
  const { default: PhoneForm } = jest.requireActual('react-native/Libraries/Network/FormData');
  // `uploadFilesMft` looks up `FormData` when it runs, so replacing the global is enough. It is
  // not put back, so the next test uses this form as well.
  globalThis.FormData = jest.requireActual('expo/src/winter/FormData').installFormDataPatch(PhoneForm);
  const names = ['7_0.png', '7_1.png'];
  const items = names.map((name) => ({ name, content: { uri: `file:///picked/${name}`, type: 'image/png', size: 1 } }));
  await uploadFilesMft(`${URL_MFT_API}upload`, fileServerHeaders(), items);
  // The first recorded call belongs to this upload, because the previous test sends nothing.
  const form = send.mock.calls[0]![1]!.body as unknown as InstanceType<typeof PhoneForm>;
  expect(form.getParts()).toMatchObject(
    names.map((name) => ({
      uri: `file:///picked/${name}`,
      headers: { 'content-disposition': `form-data; name="filess"; filename="${name}"`, 'content-type': 'image/png' },
    })),
  );
});

// 1,500,000 bytes at 15,000 per second add 100 s to the 120 s. For 4,000,000 bytes the sum would
// be about 387 s, so the upper limit of 270 s applies.
test.each([
  ['two minutes', 0, 120_000],
  ['two minutes and a second for each 15 kB', 1_500_000, 220_000],
  ['less than the idle time that ends a session', 4_000_000, 270_000],
])('an upload without a response times out after %s', async (_case, size, limit) => {
  jest.useFakeTimers();
  // This request settles only when its signal is aborted, as with a server that stays silent.
  send.mockImplementation((_link, options) => new Promise((_resolve, reject) => {
    options!.signal!.addEventListener('abort', reject);
  }));
  const ended = jest.fn();
  const items = [{ name: '7_0.png', content: { uri: 'file:///picked/7_0.png', type: 'image/png', size } }];
  void uploadFilesMft(`${URL_MFT_API}upload`, fileServerHeaders(), items).then(({ status }) => ended(status));
  // One millisecond before the limit nothing may have happened, which pins the limit exactly.
  await jest.advanceTimersByTimeAsync(limit - 1);
  expect(ended).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  // A timeout resolves to a result without a status instead of rejecting.
  expect(ended).toHaveBeenCalledWith(undefined);
});
