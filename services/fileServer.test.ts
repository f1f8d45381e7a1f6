import { convertFormDataAsync } from 'expo/src/winter/fetch/convertFormData';

import { configuracionAmbiente } from '@/core/environment';

import { fileServerHeaders, submitFilesMft, uploadFilesMft } from './fileServer';

const { URL_MFT_API } = configuracionAmbiente;

jest.mock('expo-file-system', () => ({
  File: jest.fn((uri) => ({ bytes: async () => new TextEncoder().encode(`content of ${uri}`) })),
}));

const send = jest.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response('{}'));

test('the credentials never leave for another server', async () => {
  const { host } = new URL(URL_MFT_API);
  const links = [`https://files.example/${host}`, `http://${host}.example/`, `http://${host}@files.example/`, '/x'];
  for (const link of links) {
    await expect(uploadFilesMft(link, fileServerHeaders(), [])).rejects.toThrow();
    await expect(submitFilesMft(link, fileServerHeaders(), {})).rejects.toThrow();
  }
  expect(send).not.toHaveBeenCalled();
});

test('a phone finds the files when it sends the form', async () => {
  // The form and the network client of a phone, which differ from those of Node.js.
  const { default: PhoneForm } = jest.requireActual('react-native/Libraries/Network/FormData');
  globalThis.FormData = jest.requireActual('expo/src/winter/FormData').installFormDataPatch(PhoneForm);
  const item = (name: string) => ({ name, content: { uri: `file:///picked/${name}`, type: 'image/png' } });
  await uploadFilesMft(`${URL_MFT_API}upload`, fileServerHeaders(), [item('7_0.png'), item('7_1.png')]);
  const { body } = await convertFormDataAsync(send.mock.calls[0]![1]!.body as FormData);
  const part = /name="filess"; filename="(.+)"\r\ncontent-type: image\/png\r\n\r\ncontent of file:.+\/\1\r/g;
  expect(new TextDecoder().decode(body).match(part)).toHaveLength(2);
});
