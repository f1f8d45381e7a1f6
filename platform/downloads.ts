import { Directory, File, Paths } from 'expo-file-system';
import { PermissionsAndroid, Platform } from 'react-native';

const { READ_EXTERNAL_STORAGE, WRITE_EXTERNAL_STORAGE } = PermissionsAndroid.PERMISSIONS;

/** Up to Android 9, downloads go into the folder that all apps share, if the member lets the app use it. */
async function mayUseSharedFolder(): Promise<boolean> {
  if (Platform.OS !== 'android' || Platform.Version > 28) return false;
  const wanted = [READ_EXTERNAL_STORAGE, WRITE_EXTERNAL_STORAGE];
  try {
    const answers = await PermissionsAndroid.requestMultiple(wanted);
    return wanted.every((permission) => answers[permission] === 'granted');
  } catch {
    return false;
  }
}

/** Puts a PDF in Base64 into the folder of downloads and answers its address. Android keeps a file of that name. */
export async function download(name: string, base64: string): Promise<string> {
  const folder = (await mayUseSharedFolder()) ? new Directory('file:///sdcard/Download/') : Paths.document;
  // The package itself leaves characters in the address that Android refuses there, such as "[".
  let file = new File(folder.uri + encodeURIComponent(name));
  if (Platform.OS === 'android') {
    if (file.exists) return file.uri;
    // In the shared folder only a file that is there counts as one that may be written.
    file = folder.createFile(name, 'application/pdf');
  }
  file.writeSync(base64, { encoding: 'base64' });
  return file.uri;
}

/** Removes the PDFs from the app's own folder. Those in the shared one belong to the member. */
export function removeDownloads(): void {
  for (const entry of Paths.document.list()) {
    if (entry instanceof File && entry.extension === '.pdf') entry.delete();
  }
}
