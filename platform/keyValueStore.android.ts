import AsyncStorage from '@react-native-async-storage/async-storage';
import { Directory, File, Paths } from 'expo-file-system';

/**
 * In characters, each of up to three bytes. Android can't read back a row of 2 MB, nor any other that is asked for at
 * the same time. A longer text lies in a file, and its row says so.
 */
const LONGEST_ROW = 500_000;
const IN_FILE = 'This text lies in a file.';

const folder = new Directory(Paths.document, 'long-texts');
const fileOf = (key: string) => new File(folder, encodeURIComponent(key));

/** Few phones ever need the folder. Without it no key has to be looked for there. */
let hasFolder = folder.exists;

// Files change at once, not in turn like the rows. So each of them does it before its row is told to.
function writeFile(key: string, text: string): void {
  if (!hasFolder) folder.create({ idempotent: true });
  hasFolder = true;
  fileOf(key).writeSync(text);
}

function removeFile(key: string): void {
  if (hasFolder && fileOf(key).exists) fileOf(key).delete();
}

async function textOf(key: string, row: string | null): Promise<string | null> {
  if (row !== IN_FILE) return row;
  return fileOf(key).exists ? fileOf(key).text() : null;
}

export const keyValueStore: typeof import('./keyValueStore').keyValueStore = {
  get: async (key) => textOf(key, await AsyncStorage.getItem(key)),

  async set(key, text) {
    const isLong = text.length > LONGEST_ROW;
    if (isLong) writeFile(key, text);
    else removeFile(key);
    await AsyncStorage.setItem(key, isLong ? IN_FILE : text);
  },

  async remove(key) {
    removeFile(key);
    await AsyncStorage.removeItem(key);
  },

  keys: () => AsyncStorage.getAllKeys(),

  async getMany(keys) {
    const rows = await AsyncStorage.multiGet(keys);
    return Promise.all(rows.map(async ([key, row]) => [key, await textOf(key, row)] as const));
  },

  async removeMany(keys) {
    keys.forEach(removeFile);
    await AsyncStorage.multiRemove(keys);
  },
};
