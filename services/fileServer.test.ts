import { convertFormDataAsync } from 'expo/src/winter/fetch/convertFormData';
import { installFormDataPatch } from 'expo/src/winter/FormData';
import PhoneFormData from 'react-native/Libraries/Network/FormData';

import { configuracionAmbiente } from '@/core/environment';

import { fileServerHeaders, submitFilesMft, uploadFilesMft } from './fileServer';

jest.mock('expo-file-system', () => ({
  File: jest.fn((uri) => ({ bytes: async () => new TextEncoder().encode(`content of ${uri}`) })),
}));

const send = jest.spyOn(globalThis, 'fetch');
beforeEach(() => {
  send.mockReset().mockResolvedValue(new Response('{}'));
});

test('the credentials never leave for another server', async () => {
  const { host } = new URL(configuracionAmbiente.URL_MFT_API);
  for (const link of [`https://files.example/${host}`, `http://${host}.example/`, `http://${host}@files.example/`, '/x']) {
    await expect(uploadFilesMft(link, fileServerHeaders(), [])).rejects.toThrow();
    await expect(submitFilesMft(link, fileServerHeaders(), {})).rejects.toThrow();
  }
  expect(send).not.toHaveBeenCalled();
});

test("a phone's network client can read the files of a form", async () => {
  jest.replaceProperty(globalThis, 'FormData', installFormDataPatch(PhoneFormData) as never);
  const item = (name: string) => ({ name, content: { uri: `file:///picked/${name}`, type: 'image/png' } });
  await uploadFilesMft(`${configuracionAmbiente.URL_MFT_API}x`, fileServerHeaders(), [item('7_0.png'), item('7_1.png')]);
  const { body } = await convertFormDataAsync(send.mock.calls[0]![1]!.body as FormData);
  const text = new TextDecoder().decode(body);
  expect(text.match(/name="filess"; filename="7_\d.png"\r\ncontent-type: image\/png\r\n\r\ncontent of .+/g)).toHaveLength(2);
});
