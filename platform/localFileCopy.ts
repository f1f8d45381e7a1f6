import { Directory, File, Paths } from 'expo-file-system';

import { randomId } from './randomId';

/** The app's copy of a file that the member has picked. */
export interface LocalFileCopy {
  /** The URI of the copy, never of the member's own file. Empty if there is no copy. */
  uri: string;
  /** In bytes. */
  size: number;
  /** The content. Empty if it was not read. */
  base64: string;
}

export function removeCopy(uri: string): void {
  if (uri === '') return;
  const file = new File(uri);
  // If the phone runs out of space, the system may already have deleted the copy.
  if (file.exists) file.delete();
}

/** Returns a new file in the cache, for a copy of a document. */
export function documentCopy(): File {
  const folder = new Directory(Paths.cache, 'Documents');
  folder.create({ idempotent: true });
  return new File(folder, randomId());
}

/**
 * Removes copies that were left behind when the system terminated the app. Call this before the member can pick a file.
 */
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
