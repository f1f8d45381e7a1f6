import { File } from 'expo-file-system';
import { Platform } from 'react-native';
import { open } from 'react-native-file-viewer-turbo';

import { setSystemScreenOpen } from './systemScreen';

/** Opens a PDF with what the phone has for it, and fails when that is nothing. */
export async function viewDocument(address: string): Promise<void> {
  // The viewer would open without a word what is not there.
  if (!new File(address).exists) throw new Error('There is no such document.');
  // Given an address, it would leave a comma, a "&" and the like as they are written there.
  const path = decodeURIComponent(address.slice('file://'.length));
  // Android suggests apps where there is none.
  await open(path, { showAppsSuggestions: true, onDismiss: () => setSystemScreenOpen(false) });
  // Android shows it in another app.
  if (Platform.OS === 'ios') setSystemScreenOpen(true);
}
