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

/** The original photo. It can have any size, and on iPhones a format that few other systems can read. */
export interface ChosenPhoto {
  uri: string;
  fileName?: string | null;
  width?: number;
  height?: number;
}

export interface Photo extends LocalFileCopy {
  width: number;
  height: number;
}

export interface PhotoFormat {
  /** The maximum number of pixels. */
  pixels: number;
  /** From 0 to 1. */
  quality: number;
}

async function firstPhoto(answer: Promise<ImagePickerResult>): Promise<ChosenPhoto | undefined> {
  const { assets } = await trackSystemScreen(answer);
  return assets?.[0];
}

export const openGallery = () => firstPhoto(launchImageLibraryAsync());

/** Up to Android 9, the camera also needs access to shared storage. */
const askForStorage = async () =>
  Platform.OS === 'android' && Platform.Version <= 28
    ? PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.WRITE_EXTERNAL_STORAGE)
    : 'granted';

const offerSettings = (refused: 'cámara' | 'almacenamiento') =>
  systemAlert(
    `Permiso de ${refused} denegado`,
    'Se denegó el acceso anteriormente; por favor otorga el acceso desde Ajustes',
    [{ text: 'Cancelar' }, { text: 'Ir a Ajustes', onPress: openSettings }],
  );

export async function openCamera(): Promise<ChosenPhoto | undefined> {
  const { canAskAgain: couldAsk } = await getCameraPermissionsAsync();
  const { granted } = await requestCameraPermissionsAsync();
  if (!granted) {
    if (!couldAsk) await offerSettings('cámara');
    return undefined;
  }
  const storage = await askForStorage();
  if (storage === 'granted') return firstPhoto(launchCameraAsync());
  if (storage === 'never_ask_again') await offerSettings('almacenamiento');
}

function reducedSize({ width = 0, height = 0 }: Partial<Photo>, pixels: number) {
  const scale = Math.sqrt(pixels / (width * height));
  return scale < 1 ? { width: Math.floor(width * scale), height: Math.floor(height * scale) } : undefined;
}

/** Also deletes the picker's copy. */
export async function readPhoto(chosen: ChosenPhoto, { pixels, quality }: PhotoFormat): Promise<Photo> {
  const { uri } = chosen;
  // At full size, a photo can need more memory than an old phone gives the app.
  const maxSize = reducedSize(chosen, pixels);
  const context = ImageManipulator.manipulate(uri, maxSize && { maxWidth: maxSize.width, maxHeight: maxSize.height });
  try {
    const read = await context.renderAsync();
    // The picker may not have reported the size.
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
