import { getDocumentAsync } from 'expo-document-picker';
import { File } from 'expo-file-system';
import { Platform } from 'react-native';

import { documentCopy, type LocalFileCopy } from './localFileCopy';
import { trackSystemScreen } from './systemScreen';

export interface ChosenDocument {
  uri: string;
  name: string;
  /** Null where Android does not know it. */
  mimeType?: string | null;
  /** In bytes. Not every source tells it. */
  size?: number;
}

/** Has the member choose one of the phone's documents. Nothing when she leaves without. */
export async function openDocuments(): Promise<ChosenDocument | undefined> {
  // Android's picker would make its copy while the screen stands still, for as long as a cloud takes to deliver.
  const { assets } = await trackSystemScreen(getDocumentAsync({ copyToCacheDirectory: false }));
  return assets?.[0];
}

function keep(base64: string): File {
  const copy = documentCopy();
  copy.writeSync(base64, { encoding: 'base64' });
  return copy;
}

/** Reads a document, unless it is known to be larger than so many bytes. */
export async function readDocument({ uri, size = 0 }: ChosenDocument, largest: number): Promise<LocalFileCopy> {
  // iOS hands over a copy, Android lends the document for a while.
  const isLent = Platform.OS === 'android';
  if (size > largest) return { uri: isLent ? '' : uri, size, base64: '' };

  const document = new File(uri);
  const base64 = await document.base64();
  const own = isLent ? keep(base64) : document;
  return { uri: own.uri, size: own.size, base64 };
}
