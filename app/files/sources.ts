import { numberParameter } from '@/core/store';
import { openDocuments, readDocument } from '@/platform/documentPicker';
import type { LocalFileCopy } from '@/platform/localFileCopy';
import { openCamera, openGallery, type PhotoFormat, readPhoto } from '@/platform/photoPicker';

import type { PickedFile } from './PickedFile';

/** What is written on a paper can still be read, and three of them get through on a poor connection. */
export const paper: PhotoFormat = { pixels: 3_000_000, quality: 0.7 };

/** It comes back with each sign-in. */
export const portrait: PhotoFormat = { pixels: 500_000, quality: 0.9 };

/** Of the types that have another name. */
const endings: Record<string, string> = { 'image/tiff': 'tif', 'image/x-ms-bmp': 'bmp' };

const MEGABYTE = 1024 * 1024;

/** Rounded to two decimals, without zeros at the end. Little is still more than nothing. */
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

/** Lets the member choose, and answers what reads the choice, which can take a while. Nothing where she chose none. */
export type Source = () => Promise<(() => Promise<PickedFile>) | undefined>;

export const documents: Source = async () => {
  // Android can be without a picker.
  const chosen = await openDocuments().catch(() => undefined);
  if (!chosen) return undefined;
  const { name } = chosen;
  const mimeType = chosen.mimeType || 'application/octet-stream';
  // Android tells the type of a document apart from its name.
  const ending = endings[mimeType] ?? mimeType.split('/')[1];
  const fileName = /\.[a-z]{3,4}$/i.test(name) ? name : `${name || Date.now()}.${ending}`;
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
