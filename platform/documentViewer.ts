import { File } from 'expo-file-system';
import { Platform } from 'react-native';
import { open } from 'react-native-file-viewer-turbo';

/** Longer than iOS takes to close a window, in milliseconds. */
const CLOSING = 400;

/** Opens a PDF with what the phone has for it, and fails when that is nothing. */
export async function viewDocument(address: string): Promise<void> {
  // Opened over the cover of a download that is about to go, iOS would close the viewer in its place.
  if (Platform.OS === 'ios') await new Promise((resolve) => setTimeout(resolve, CLOSING));
  // The viewer would open without a word what is not there.
  if (!new File(address).exists) throw new Error('There is no such document.');
  // Given an address, it would leave a comma, a "&" and the like as they are written there.
  const path = decodeURIComponent(address.slice('file://'.length));
  // Android suggests apps where there is none.
  await open(path, { showAppsSuggestions: true });
}
