/*
 * Runs the document and photo pickers against files that exist only in a map, with the Expo
 * pickers and the image manipulator mocked. A test picks the file that is put there before each
 * case, lets the code read it, and compares the remaining keys to see which copies were deleted.
 * Other cases hold pickers open or refuse permissions to check when a result waits and when an
 * alert appears.
 */
import { getDocumentAsync } from 'expo-document-picker';
import { ImageManipulator } from 'expo-image-manipulator';
import { getCameraPermissionsAsync, launchImageLibraryAsync, requestCameraPermissionsAsync } from 'expo-image-picker';
import { Alert, PermissionsAndroid, Platform } from 'react-native';

import { openDocuments, readDocument } from './documentPicker';
import { removeCopy } from './localFileCopy';
import { openCamera, openGallery, readPhoto } from './photoPicker';

/**
 * Jest moves the mock factories above the imports and lets them use an outer variable only if its
 * name starts with "mock".
 */
const mockFiles = new Map<string, string>();

jest.mock('expo-file-system', () => ({
  Paths: {},
  Directory: class {
    /**
     * The File mock joins its parts as strings, so a file in this directory gets an address that
     * starts with "cache/".
     */
    toString = () => 'cache';
    create() {}
  },
  File: class {
    uri: string;
    constructor(...parts: string[]) {
      this.uri = parts.join('/');
    }
    get exists() {
      return mockFiles.has(this.uri);
    }
    get size() {
      // The length of the text stands in for the bytes, so "content" has a size of 7.
      return this.exists ? mockFiles.get(this.uri)!.length : null;
    }
    base64 = async () => mockFiles.get(this.uri)!;
    writeSync = (content: string) => mockFiles.set(this.uri, content);
    delete = () => mockFiles.delete(this.uri);
  },
}));
jest.mock('expo-document-picker', () => ({ getDocumentAsync: jest.fn() }));
jest.mock('expo-image-picker', () => ({
  getCameraPermissionsAsync: jest.fn(),
  launchImageLibraryAsync: jest.fn(),
  requestCameraPermissionsAsync: jest.fn(),
}));
jest.mock('expo-image-manipulator', () => ({ ImageManipulator: { manipulate: jest.fn() }, SaveFormat: { JPEG: 'jpeg' } }));

const PICKED = 'picked';
beforeEach(() => {
  mockFiles.clear();
  mockFiles.set(PICKED, 'content');
});

// Undoes the replaced platform and the spies, which would otherwise carry over into the next case.
afterEach(() => jest.restoreAllMocks());

describe.each(['android', 'ios'] as const)('documents on %s', (system) => {
  beforeEach(() => jest.replaceProperty(Platform, 'OS', system));

  const pick = async (size?: number) => {
    const asset = { uri: PICKED, name: 'orden.pdf', size, lastModified: 0 };
    jest.mocked(getDocumentAsync).mockResolvedValue({ canceled: false, assets: [asset] });
    return readDocument((await openDocuments())!, 100);
  };

  // The limit in pick is 100. Without a reported size, the result has the 7 of the file itself; a
  // reported 101 is one too many, so the content stays empty.
  test.each([
    ['a document of unknown size is read', undefined, 7, 'content'],
    ['a document that is too large is not read', 101, 101, ''],
  ])('%s, and the member keeps the original', async (_case, reportedSize, size, base64) => {
    const copy = await pick(reportedSize);
    expect(copy).toMatchObject({ size, base64 });
    removeCopy(copy.uri);
    // On iOS, the picked file is already a copy.
    expect([...mockFiles.keys()]).toEqual(system === 'android' ? [PICKED] : []);
  });
});

// The limit below is 3,000,000 pixels. 4000 by 3000 is four times that, so each side is halved.
// 1080 by 10,000 gives a scale of about 0.527, and both sides are rounded down. 600 by 5000 is
// exactly the limit, so nothing is resized.
test.each([
  [4000, 3000, { width: 2000, height: 1500 }],
  [1080, 10_000, { width: 569, height: 5270 }],
  [600, 5000, undefined],
])("a photo of %i by %i pixels is saved as a JPEG, and the picker's copy is deleted", async (width, height, scaledTo) => {
  const resize = jest.fn();
  const saveAsync = async ({ format }: { format: string }) => {
    // The format becomes the content of the saved file, so reading "jpeg" with a size of 4 proves
    // which format was asked for.
    mockFiles.set('scaled', format);
    return { uri: 'scaled', width: 1, height: 1 };
  };
  // Reports the full size even though manipulate was given a maximum, so readPhoto has to work out
  // the resize from the rendered picture as well.
  const renderAsync = async () => ({ width, height, saveAsync, release() {} });
  jest.mocked(ImageManipulator.manipulate).mockReturnValue({ resize, renderAsync, release() {} } as never);
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: false, assets: [{ uri: PICKED, width, height }] });

  expect(await readPhoto((await openGallery())!, { pixels: 3_000_000, quality: 0.7 })).toMatchObject({ uri: 'scaled', size: 4, base64: 'jpeg' });
  expect(resize.mock.calls).toEqual(scaledTo ? [[scaledTo]] : []);
  // The photo is never read at full size, because old phones don't have enough memory.
  const most = scaledTo && { maxWidth: scaledTo.width, maxHeight: scaledTo.height };
  expect(ImageManipulator.manipulate).toHaveBeenLastCalledWith(PICKED, most);
  // The picked file is gone, and only the scaled one is left for the caller to remove.
  expect([...mockFiles.keys()]).toEqual(['scaled']);
});

test('a photo that arrives while another picker is open waits until the picker closes', async () => {
  // Holds one function for each open picker, in the order of opening. Calling it closes that
  // picker without a photo.
  const closings: (() => void)[] = [];
  jest.mocked(launchImageLibraryAsync).mockImplementation(
    () => new Promise((resolve) => closings.push(() => resolve({ canceled: true, assets: null }))),
  );
  const order: string[] = [];
  const picks = ['first', 'second'].map((name) => openGallery().then(() => order.push(name)));
  // The second picker has raised the count by now and is still open, so the first result has to
  // wait.
  closings[0]!();
  // Runs after the promise callbacks that are already due, so a result that didn't wait would be
  // in the list by now.
  await new Promise(setImmediate);
  expect(order).toEqual([]);
  closings[1]!();
  // This would never settle if closing the second picker didn't also release the first result.
  await Promise.all(picks);
});

test.each([true, false])('an alert about the missing camera permission appears only if the system no longer asks (asks: %s)', async (canAskAgain) => {
  // Presses the first button at once, because the promise of systemAlert resolves only when a
  // button is pressed.
  const alert = jest.spyOn(Alert, 'alert').mockImplementation((_title, _text, buttons) => buttons![0]!.onPress!());
  // This is the state before the request, and it alone decides about the alert. If the system
  // could still ask, the member has just answered its question, even though the request then
  // reports that it can't ask again.
  jest.mocked(getCameraPermissionsAsync).mockResolvedValue({ granted: false, canAskAgain } as never);
  jest.mocked(requestCameraPermissionsAsync).mockResolvedValue({ granted: false, canAskAgain: false } as never);
  expect(await openCamera()).toBeUndefined();
  expect(alert).toHaveBeenCalledTimes(canAskAgain ? 0 : 1);
});

test.each(['denied', 'never_ask_again'] as const)('up to Android 9, the camera also needs storage access, and an alert appears if the system no longer asks for it (%s)', async (answer) => {
  jest.replaceProperty(Platform, 'OS', 'android');
  // 28 is the API level of Android 9, the last one for which openCamera asks for storage access.
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(28);
  const alert = jest.spyOn(Alert, 'alert').mockImplementation((_title, _text, buttons) => buttons![0]!.onPress!());
  jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue(answer);
  jest.mocked(getCameraPermissionsAsync).mockResolvedValue({ granted: true } as never);
  jest.mocked(requestCameraPermissionsAsync).mockResolvedValue({ granted: true } as never);
  // The mocked picker package has no function to launch the camera, so going on despite the
  // refusal would throw here.
  expect(await openCamera()).toBeUndefined();
  expect(alert).toHaveBeenCalledTimes(answer === 'denied' ? 0 : 1);
});
