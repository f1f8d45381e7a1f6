/*
 * Reads a picked file into base64 and gives it an object URL, which stays valid until `removeCopy`
 * revokes it.
 */
import type { LocalFileCopy } from './localFileCopy';

export async function localFileCopyOf(file: Blob): Promise<LocalFileCopy> {
  const dataUrl = await new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(reader.result as string);
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(file);
  });
  // Only the part after the comma is the content: "data:text/plain;base64,QQ==" becomes "QQ==".
  return { uri: URL.createObjectURL(file), size: file.size, base64: dataUrl.slice(dataUrl.indexOf(',') + 1) };
}

export const removeCopy = (uri: string): void => URL.revokeObjectURL(uri);

/** The browser removes the copies when the page closes. */
export function deleteOrphanedCopies(): void {}
