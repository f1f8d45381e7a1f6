import type { LocalFileCopy } from './localFileCopy';

/** Answers what the phone's halves of the pickers answer. */
export async function localFileCopyOf(file: Blob): Promise<LocalFileCopy> {
  const address = await new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(reader.result as string);
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(file);
  });
  return { uri: URL.createObjectURL(file), size: file.size, base64: address.slice(address.indexOf(',') + 1) };
}

export const removeCopy = (uri: string): void => URL.revokeObjectURL(uri);

/** They go with the page. */
export function deleteOrphanedCopies(): void {}
