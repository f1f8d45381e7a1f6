import { numberParameter } from '@/core/store';
import { openDocuments, readDocument } from '@/platform/documentPicker';
import type { LocalFileCopy } from '@/platform/localFileCopy';
import { openCamera, openGallery, type PhotoFormat, readPhoto } from '@/platform/photoPicker';

import type { PickedFile } from './PickedFile';

/** For photographed documents. Text stays readable, and three photos are small enough to send on a poor connection. */
export const paper: PhotoFormat = { pixels: 3_000_000, quality: 0.7 };

/** For the profile photo, which is small because it is downloaded on every sign-in. */
export const portrait: PhotoFormat = { pixels: 500_000, quality: 0.9 };

const extensions: Record<string, string> = { 'image/tiff': 'tif', 'image/x-ms-bmp': 'bmp' };

const MEGABYTE = 1024 * 1024;

export const formatBytes = (size: number) => `${Number(Math.max(size / MEGABYTE, 0.01).toFixed(2))} MB`;

const pickedFile = (fileName: string, type: string, { uri, base64, size, ...pixels }: LocalFileCopy): PickedFile => ({
  image: base64,
  fileCopyUri: uri,
  fileName,
  size,
  fileSizeFormat: formatBytes(size),
  type,
  ...pixels,
});

/** Returns a function that reads the chosen file, or undefined if the member cancels. */
export type Source = () => Promise<(() => Promise<PickedFile>) | undefined>;

export const documents: Source = async () => {
  // Some Android phones have no document picker.
  const chosen = await openDocuments().catch(() => undefined);
  if (!chosen) return undefined;
  const { name } = chosen;
  const mimeType = chosen.mimeType || 'application/octet-stream';
  // On Android, the name of a document can lack the extension.
  const extension = extensions[mimeType] ?? mimeType.split('/')[1];
  const fileName = /\.[a-z]{3,4}$/i.test(name) ? name : `${name || Date.now()}.${extension}`;
  return async () => pickedFile(fileName, mimeType, await readDocument(chosen, numberParameter('MAX_SIZE_FILE')));
};

const photos =
  (open: typeof openGallery) =>
  (format: PhotoFormat): Source =>
  async () => {
    const chosen = await open();
    if (!chosen) return undefined;
    const name = chosen.fileName?.replace(/\.[^.]*$/, '') || Date.now();
    return async () => pickedFile(`${name}.jpg`, 'image/jpeg', await readPhoto(chosen, format));
  };

export const gallery = photos(openGallery);
export const camera = photos(openCamera);
