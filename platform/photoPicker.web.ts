/*
 * Gets photos in a browser, where the gallery is a file dialog and the camera is a question that
 * can yield a drawn test picture. Both give a blob, which readPhoto scales down to the pixel limit
 * and encodes as a JPEG before it makes the copy for the caller.
 */
import { openFileDialog } from './fileDialog.web';
import { localFileCopyOf } from './localFileCopy.web';
import type { Photo, PhotoFormat } from './photoPicker';
import { ask } from './standInDialog.web';

interface ChosenPhoto {
  file: Blob;
  fileName?: string;
}

export async function openGallery(): Promise<ChosenPhoto | undefined> {
  const file = await openFileDialog('image/*');
  return file && { file, fileName: file.name };
}

const toJpeg = (canvas: OffscreenCanvas, quality?: number) => canvas.convertToBlob({ type: 'image/jpeg', quality });

function testPhoto(): Promise<Blob> {
  const canvas = new OffscreenCanvas(3000, 4000);
  const context = canvas.getContext('2d')!;
  context.fillStyle = '#e7f0f7';
  context.fillRect(0, 0, canvas.width, canvas.height);
  context.fillStyle = '#01569c';
  context.font = '260px sans-serif';
  context.fillText('Foto de prueba', 500, 1900);
  context.fillText(new Date().toLocaleTimeString('es-CO'), 500, 2300);
  return toJpeg(canvas);
}

export async function openCamera(): Promise<ChosenPhoto | undefined> {
  const answer = await ask({
    name: 'camera',
    title: 'Cámara',
    text: 'Aquí se abre la cámara del teléfono.',
    answers: [
      ['taken', 'Tomar una foto de prueba'],
      ['left', 'Salir sin foto'],
    ],
    outcomes: [
      ['refused', 'No permitir el uso de la cámara'],
      ['failure', 'La cámara falla'],
    ],
    dismissed: 'left',
  });
  if (answer === 'failure') throw new Error('The camera has failed.');
  // Refusing the camera and leaving without a photo both end as undefined, so a caller can't tell
  // them apart.
  return answer === 'taken' ? { file: await testPhoto() } : undefined;
}

export async function readPhoto({ file }: ChosenPhoto, { pixels, quality }: PhotoFormat): Promise<Photo> {
  const picture = await createImageBitmap(file);
  // The square root spreads the reduction over both sides. The test photo of 3000 by 4000 pixels
  // with a limit of 3,000,000 gets a scale of 0.5, so 1500 by 2000. The 1 keeps small pictures
  // from being enlarged.
  const scale = Math.min(1, Math.sqrt(pixels / (picture.width * picture.height)));
  // Rounding down keeps the product within the limit.
  const [width, height] = [Math.floor(picture.width * scale), Math.floor(picture.height * scale)] as const;
  const canvas = new OffscreenCanvas(width, height);
  canvas.getContext('2d')!.drawImage(picture, 0, 0, width, height);
  // Frees the decoded pixels now instead of at some later garbage collection.
  picture.close();
  return { ...(await localFileCopyOf(await toJpeg(canvas, quality))), width, height };
}
