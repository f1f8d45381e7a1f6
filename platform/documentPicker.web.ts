/*
 * Lets the member choose a file and reads it, unless it exceeds the limit.
 */
import { openFileDialog } from './fileDialog.web';
import type { LocalFileCopy } from './localFileCopy';
import { localFileCopyOf } from './localFileCopy.web';

export async function openDocuments() {
  const file = await openFileDialog();
  // Stays undefined if the dialog was cancelled.
  return file && { file, name: file.name, mimeType: file.type };
}

export async function readDocument({ file }: { file: File }, maxBytes: number): Promise<LocalFileCopy> {
  // A file of exactly `maxBytes` is still read.
  return file.size > maxBytes ? { uri: '', size: file.size, base64: '' } : localFileCopyOf(file);
}
