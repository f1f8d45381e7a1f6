import { File } from 'expo-file-system';
import { Platform } from 'react-native';
import { open } from 'react-native-file-viewer-turbo';

import { setSystemScreenOpen } from './systemScreen';

/** Throws if the phone has no PDF viewer. */
export async function viewDocument(uri: string): Promise<void> {
  // The viewer itself doesn't fail if the file is missing.
  if (!new File(uri).exists) throw new Error('There is no such document.');
  // The viewer doesn't decode all escaped characters of a URI, such as "," and "&". So pass it a path.
  const path = decodeURIComponent(uri.slice('file://'.length));
  await open(path, { showAppsSuggestions: true, onDismiss: () => setSystemScreenOpen(false) });
  // On Android, the viewer is another app, not a screen over this one.
  if (Platform.OS === 'ios') setSystemScreenOpen(true);
}
