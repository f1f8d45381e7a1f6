import AsyncStorage from '@react-native-async-storage/async-storage';
import { Directory, File, Paths } from 'expo-file-system';

// Android can't read a row of 2 MB or more, nor any other row in the same query, and a character takes up to three
// bytes. So longer values are stored in files.
const MAX_ROW_CHARACTERS = 500_000;
const IN_FILE = 'This text lies in a file.';

const folder = new Directory(Paths.document, 'long-texts');
const fileOf = (key: string) => new File(folder, encodeURIComponent(key));

/** Most phones never need the folder. Without it, there are no files to look for. */
let hasFolder = folder.exists;

// Row changes are queued, but file changes are immediate. Changing a file before queuing its row keeps both in the
// order of the calls.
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
    const isLong = text.length > MAX_ROW_CHARACTERS;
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
