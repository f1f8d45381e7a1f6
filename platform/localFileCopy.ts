import { Directory, File, Paths } from 'expo-file-system';

import { randomId } from './randomId';

/** What the app has of a file that the member has picked. */
export interface LocalFileCopy {
  /** The address of the app's own copy, never that of the member's file; empty when there is none. */
  uri: string;
  /** In bytes. */
  size: number;
  /** The content; empty when it was not read. */
  base64: string;
}

export function removeCopy(uri: string): void {
  if (uri === '') return;
  const file = new File(uri);
  // A phone that runs out of room removes them itself.
  if (file.exists) file.delete();
}

/** A place for a copy that the app makes of a document. */
export function documentCopy(): File {
  const folder = new Directory(Paths.cache, 'Documents');
  folder.create({ idempotent: true });
  return new File(folder, randomId());
}

/** Removes what the app had when the system ended it. To be called before anything can be picked. */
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
