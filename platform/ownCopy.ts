import { File } from 'expo-file-system';

/** What the app has of a file that the member has picked. */
export interface OwnCopy {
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
