import { getDocumentAsync } from 'expo-document-picker';
import { File } from 'expo-file-system';
import { Platform } from 'react-native';

import { documentCopy, type LocalFileCopy } from './localFileCopy';
import { trackSystemScreen } from './systemScreen';

export interface ChosenDocument {
  uri: string;
  name: string;
  /** Null if Android doesn't know the type. */
  mimeType?: string | null;
  /** In bytes. Some sources don't report it. */
  size?: number;
}

export async function openDocuments(): Promise<ChosenDocument | undefined> {
  // By default, the document is copied first, and on Android, the app freezes while it is downloaded from the cloud.
  const { assets } = await trackSystemScreen(getDocumentAsync({ copyToCacheDirectory: false }));
  return assets?.[0];
}

function saveCopy(base64: string): File {
  const copy = documentCopy();
  copy.writeSync(base64, { encoding: 'base64' });
  return copy;
}

/** If the reported size is above the limit, `base64` is empty. */
export async function readDocument({ uri, size = 0 }: ChosenDocument, maxBytes: number): Promise<LocalFileCopy> {
  // iOS provides a copy of the document. Android gives temporary access to the original.
  const isOriginal = Platform.OS === 'android';
  if (size > maxBytes) return { uri: isOriginal ? '' : uri, size, base64: '' };

  const document = new File(uri);
  const base64 = await document.base64();
  const copy = isOriginal ? saveCopy(base64) : document;
  return { uri: copy.uri, size: copy.size, base64 };
}
