/*
 * Tests the Android store with a file system that lives in a map. The tests write a text too long
 * for a row, then read, replace or remove it through the store, and look at the rows or at the map
 * to see where the text went. The map keeps its entries from one test to the next.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';

import { keyValueStore } from './keyValueStore.android';

jest.mock('expo-file-system', () => {
  const files = new Map<string, string>();
  class File {
    place: string;
    constructor({ place }: { place: string }, name: string) {
      this.place = `${place}/${name}`;
    }
    get exists() {
      return files.has(this.place);
    }
    create = () => void files.set(this.place, '');
    writeSync = (text: string) => void files.set(this.place, text);
    text = async () => files.get(this.place);
    delete = () => void files.delete(this.place);
  }
  // `files` is exposed so that a test can inspect it. Folders use the same class as files, so a
  // created folder is an entry with empty text.
  return { files, File, Directory: File, Paths: { document: { place: '' } } };
});

/**
 * Far above the store's limit of 500,000 characters, so it goes to a file and its row holds only a
 * short marker.
 */
const picture = 'x'.repeat(5_600_000);

test('Android can read values that are too long for a row of its database', async () => {
  await keyValueStore.set('photo', picture);
  await keyValueStore.set('name', 'Ana');
  const rows = await AsyncStorage.multiGet(await AsyncStorage.getAllKeys());
  expect(Math.max(...rows.map(([, row]) => row!.length))).toBeLessThan(600_000);
  expect(await keyValueStore.get('photo')).toBe(picture);
  expect(await keyValueStore.getMany(['name', 'photo', 'other'])).toEqual([
    ['name', 'Ana'],
    ['photo', picture],
    ['other', null],
  ]);
});

test.each([
  ['replaced', () => keyValueStore.set('photo', 'small'), 'small'],
  ['removed', () => keyValueStore.remove('photo'), null],
  ['removed with others', () => keyValueStore.removeMany(['name', 'photo']), null],
])('a long value that was %s leaves no file behind', async (_case, change, expected) => {
  await keyValueStore.set('photo', picture);
  await change();
  expect(await keyValueStore.get('photo')).toBe(expected);
  // The one entry left is the folder itself, which stays once it has been created.
  expect([...jest.requireMock('expo-file-system').files.values()]).toEqual(['']);
});
