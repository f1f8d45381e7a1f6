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
import { type OwnCopy, removeCopy } from './ownCopy';
import { systemAlert } from './systemAlert';
import { whileOpen } from './systemScreen';

/** A photo as it was taken: of any size, and on iPhones in a format that few can read. */
export interface ChosenPhoto {
  uri: string;
  fileName?: string | null;
}

export interface Photo extends OwnCopy {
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
  const { assets } = await whileOpen(answer);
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

/** Answers a photo as JPEG. A small one keeps its size. */
export async function readPhoto({ uri }: ChosenPhoto, { pixels, quality }: PhotoFormat): Promise<Photo> {
  const context = ImageManipulator.manipulate(uri);
  try {
    const whole = await context.renderAsync();
    const { width, height } = whole;
    // It takes 48 MB of the memory.
    whole.release();
    const scale = Math.sqrt(pixels / (width * height));
    if (scale < 1) context.resize({ width: Math.floor(width * scale), height: Math.floor(height * scale) });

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
