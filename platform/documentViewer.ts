import { File, Paths } from 'expo-file-system';
import { startActivityAsync } from 'expo-intent-launcher';
import { shareAsync } from 'expo-sharing';
import { Platform } from 'react-native';

const PDF = 'application/pdf';
const GRANT_READING = 1;

/** Other apps can be let into the app's own folders only; a document from elsewhere is shown from a copy there. */
async function readable(file: File): Promise<File> {
  if (file.uri.startsWith(Paths.document.uri)) return file;
  const copy = new File(Paths.cache, file.name);
  await file.copy(copy, { overwrite: true });
  return copy;
}

async function show(address: string): Promise<unknown> {
  if (Platform.OS === 'ios') return shareAsync(address);
  const { contentUri } = await readable(new File(address));
  return startActivityAsync('android.intent.action.VIEW', { data: contentUri, type: PDF, flags: GRANT_READING });
}

/** Opens a PDF with what the phone has for it, and fails when that is nothing. */
export async function viewDocument(address: string): Promise<void> {
  // The system says at once that it cannot, but that it could only when the member is back.
  const open = new Promise((resolve) => setTimeout(resolve, 1000));
  await Promise.race([show(address), open]);
}
