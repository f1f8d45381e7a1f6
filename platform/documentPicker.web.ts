import { openFileDialog } from './fileDialog.web';
import type { OwnCopy } from './ownCopy';
import { ownCopyOf } from './ownCopy.web';

export async function openDocuments() {
  const file = await openFileDialog();
  return file && { file, name: file.name, mimeType: file.type };
}

export async function readDocument({ file }: { file: File }, largest: number): Promise<OwnCopy> {
  return file.size > largest ? { uri: '', size: file.size, base64: '' } : ownCopyOf(file);
}
