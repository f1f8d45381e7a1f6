import { Directory, File, Paths } from 'expo-file-system';

import { randomId } from './randomId';

export interface LocalFileCopy {
  /** Never the URI of the member's own file. Empty if there is no copy. */
  uri: string;
  size: number;
  /** Empty if the file was not read. */
  base64: string;
}

export function removeCopy(uri: string): void {
  if (uri === '') return;
  const file = new File(uri);
  // If the phone runs out of space, the system may already have deleted the copy.
  if (file.exists) file.delete();
}

export function documentCopy(): File {
  const folder = new Directory(Paths.cache, 'Documents');
  folder.create({ idempotent: true });
  return new File(folder, randomId());
}

/** Copies stay behind if the system terminates the app. Call this before the member can pick a file. */
export function deleteOrphanedCopies(): void {
  try {
    for (const name of ['Documents', 'ImagePicker', 'ImageManipulator']) {
      const folder = new Directory(Paths.cache, name);
      if (folder.exists) folder.delete();
    }
  } catch (error) {
    console.warn('deleteOrphanedCopies:', (error as Error).name);
  }
}
