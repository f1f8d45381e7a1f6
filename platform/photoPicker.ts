import { File } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  getCameraPermissionsAsync,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';
import { PermissionsAndroid, Platform } from 'react-native';

import { openSettings } from './links';
import { type LocalFileCopy, removeCopy } from './localFileCopy';
import { systemAlert } from './systemAlert';
import { trackSystemScreen } from './systemScreen';

/** A photo as it was taken: of any size, and on iPhones in a format that few can read. */
export interface ChosenPhoto {
  uri: string;
  fileName?: string | null;
  /** In pixels, as far as the picker knows it. */
  width?: number;
  height?: number;
}

export interface Photo extends LocalFileCopy {
  width: number;
  height: number;
}

/** How a photo is saved. */
export interface PhotoFormat {
  /** At the most. */
  pixels: number;
  /** From 0 to 1. */
  quality: number;
}

async function chosenOf(answer: Promise<ImagePickerResult>): Promise<ChosenPhoto | undefined> {
  const { assets } = await trackSystemScreen(answer);
  return assets?.[0];
}

/** Has the member choose a photo. Nothing when she leaves without. */
export const openGallery = () => chosenOf(launchImageLibraryAsync());

/** Up to Android 9 the camera also needs the storage that all apps share. */
const askForStorage = async () =>
  Platform.OS === 'android' && Platform.Version <= 28
    ? PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.WRITE_EXTERNAL_STORAGE)
    : 'granted';

const leadToSettings = (refused: 'cámara' | 'almacenamiento') =>
  systemAlert(
    `Permiso de ${refused} denegado`,
    'Se denegó el acceso anteriormente; por favor otorga el acceso desde Ajustes',
    [{ text: 'Cancelar' }, { text: 'Ir a Ajustes', onPress: openSettings }],
  );

/** Nothing, too, when she does not let the app use the camera. A phone that no longer asks her would say nothing. */
export async function openCamera(): Promise<ChosenPhoto | undefined> {
  const { canAskAgain: asks } = await getCameraPermissionsAsync();
  const { granted } = await requestCameraPermissionsAsync();
  if (!granted) {
    if (!asks) await leadToSettings('cámara');
    return undefined;
  }
  const storage = await askForStorage();
  if (storage === 'granted') return chosenOf(launchCameraAsync());
  if (storage === 'never_ask_again') await leadToSettings('almacenamiento');
}

/** The size that a larger photo is brought to; nothing for one that keeps its own. */
function reducedSize({ width = 0, height = 0 }: Partial<Photo>, pixels: number) {
  const scale = Math.sqrt(pixels / (width * height));
  return scale < 1 ? { width: Math.floor(width * scale), height: Math.floor(height * scale) } : undefined;
}

/** Answers a photo as JPEG. A small one keeps its size. */
export async function readPhoto(chosen: ChosenPhoto, { pixels, quality }: PhotoFormat): Promise<Photo> {
  const { uri } = chosen;
  // Read whole, it can take more memory than an old phone gives the app.
  const most = reducedSize(chosen, pixels);
  const context = ImageManipulator.manipulate(uri, most && { maxWidth: most.width, maxHeight: most.height });
  try {
    const read = await context.renderAsync();
    // The picker may not have known its size.
    const size = reducedSize(read, pixels);
    read.release();
    if (size) context.resize(size);

    const scaled = await context.renderAsync();
    const saved = await scaled.saveAsync({ format: SaveFormat.JPEG, compress: quality });
    scaled.release();
    const file = new File(saved.uri);
    return { uri: saved.uri, size: file.size, base64: await file.base64(), width: saved.width, height: saved.height };
  } finally {
    context.release();
    removeCopy(uri);
  }
}
