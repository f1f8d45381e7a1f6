import { Directory, File, Paths } from 'expo-file-system';
import { PermissionsAndroid, Platform } from 'react-native';

const { READ_EXTERNAL_STORAGE, WRITE_EXTERNAL_STORAGE } = PermissionsAndroid.PERMISSIONS;

/** Up to Android 9, downloads are saved in the folder that all apps share, if the member allows it. */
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

/** Returns the URI of the saved PDF. On Android, an existing file with that name is not overwritten. */
export async function download(name: string, base64: string): Promise<string> {
  const folder = (await mayUseSharedFolder()) ? new Directory('file:///sdcard/Download/') : Paths.document;
  // `expo-file-system` doesn't escape all characters that Android rejects in a URI, such as "[".
  let file = new File(folder.uri + encodeURIComponent(name));
  if (Platform.OS === 'android') {
    if (file.exists) return file.uri;
    // In the shared folder, `expo-file-system` can only write to existing files.
    file = folder.createFile(name, 'application/pdf');
  }
  file.writeSync(base64, { encoding: 'base64' });
  return file.uri;
}

/** PDFs in the shared folder belong to the member, so they stay. */
export function removeDownloads(): void {
  for (const entry of Paths.document.list()) {
    if (entry instanceof File && entry.extension === '.pdf') entry.delete();
  }
}
