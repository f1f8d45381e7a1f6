import { PermissionsAndroid, Platform } from 'react-native';
import { open } from 'react-native-file-viewer-turbo';

import { mostrarArchivoBase64 } from './documents';

const mockFiles = new Map<string, string>();

jest.mock('expo-file-system', () => {
  /** Phones percent-encode everything but letters and digits in the URI of a file. */
  class File {
    uri: string;
    constructor(address: string) {
      this.uri = address;
    }
    get path() {
      return decodeURIComponent(this.uri.slice('file://'.length));
    }
    get exists() {
      return mockFiles.has(this.path);
    }
    writeSync(text: string) {
      if (text === 'too long') throw new Error('No space left on device');
      mockFiles.set(this.path, text);
    }
  }
  class Directory extends File {
    createFile = (name: string) => {
      const file = new File(this.uri + encodeURIComponent(name));
      file.writeSync('');
      return file;
    };
  }
  return { File, Directory, Paths: { document: new Directory('file:///own/') } };
});

const success = { error: false, message: 'success' };
const failure = (message: string) => ({ error: true, message });

function phone(os: 'android' | 'ios', level = 35) {
  jest.replaceProperty(Platform, 'OS', os);
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(level);
}

async function show(base64 = 'JVBERi0=', name = 'Carne_1') {
  const callback = jest.fn();
  await mostrarArchivoBase64(base64, name, callback);
  expect(callback).toHaveBeenCalledTimes(1);
  return callback.mock.calls[0][0];
}

beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2027, 0, 5, 9, 8, 7) });
  jest.mocked(open).mockReset().mockResolvedValue();
  mockFiles.clear();
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('Android saves each download in its own file', async () => {
  phone('android');
  const request = jest.spyOn(PermissionsAndroid, 'requestMultiple');
  expect(await show()).toEqual(success);
  jest.advanceTimersByTime(1000);
  expect(await show('JVBERi0y')).toEqual(success);
  expect([...mockFiles]).toEqual([
    ['/own/Carne_1_20270105-090807.pdf', 'JVBERi0='],
    ['/own/Carne_1_20270105-090808.pdf', 'JVBERi0y'],
  ]);
  expect(open).toHaveBeenLastCalledWith('/own/Carne_1_20270105-090808.pdf', expect.anything());
  expect(request).not.toHaveBeenCalled();
});

test('up to Android 9, downloads are saved in the shared folder if the member allows reading and writing', async () => {
  phone('android', 28);
  const { READ_EXTERNAL_STORAGE, WRITE_EXTERNAL_STORAGE } = PermissionsAndroid.PERMISSIONS;
  const answers = { [READ_EXTERNAL_STORAGE]: 'denied', [WRITE_EXTERNAL_STORAGE]: 'granted' };
  jest.spyOn(PermissionsAndroid, 'requestMultiple').mockImplementation(async () => answers as never);
  expect(await show()).toEqual(success);
  answers[READ_EXTERNAL_STORAGE] = 'granted';
  expect(await show()).toEqual(success);
  const name = 'Carne_1_20270105-090807.pdf';
  expect([...mockFiles.keys()]).toEqual([`/own/${name}`, `/sdcard/Download/${name}`]);
});

test('iOS replaces a file of the same name', async () => {
  phone('ios');
  expect(await show()).toEqual(success);
  expect(await show('JVBERi0y')).toEqual(success);
  expect([...mockFiles]).toEqual([['/own/Carne_1.pdf', 'JVBERi0y']]);
  expect(open).toHaveBeenLastCalledWith('/own/Carne_1.pdf', expect.anything());
});

test.each([
  ['android', 'Error writeFile'],
  ['ios', 'No space left on device'],
] as const)('on %s, the callback receives an error if a document cannot be saved or opened', async (os, writeError) => {
  phone(os);
  expect(await show('too long')).toEqual(failure(writeError));
  jest.mocked(open).mockRejectedValue(new Error('No app associated with this mime type'));
  expect(await show()).toEqual(failure('Error FileViewer'));
});

test.each([
  ['../OrdenNo_1/2\n ñ', '/own/__OrdenNo_1_2_ ñ.pdf'],
  ['Glucosa, B12 & D: 1+1 [#2] 50%', '/own/Glucosa, B12 & D: 1+1 [#2] 50%.pdf'],
])('a document named "%s" is opened as "%s"', async (name, path) => {
  phone('ios');
  expect(await show('JVBERi0=', name)).toEqual(success);
  expect([...mockFiles.keys()]).toEqual([path]);
  expect(open).toHaveBeenLastCalledWith(path, expect.anything());
});
