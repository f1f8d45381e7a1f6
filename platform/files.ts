/*
 * Reads and writes text files by name in the app's document folder. `async` turns exceptions from
 * synchronous calls into rejections.
 */
import { File, Paths } from 'expo-file-system';

const file = (name: string) => new File(Paths.document, name);

export const files = {
  exists: async (name: string): Promise<boolean> => file(name).exists,
  read: (name: string): Promise<string> => file(name).text(),
  write: async (name: string, text: string): Promise<void> => file(name).writeSync(text),
  remove: async (name: string): Promise<void> => file(name).delete(),
};
