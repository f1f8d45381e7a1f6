import dayjs from 'dayjs';
import { Platform } from 'react-native';

import { viewDocument } from '@/platform/documentViewer';
import { download } from '@/platform/downloads';

export interface FileViewResult {
  error: boolean;
  message: string;
}

const failed = (message: string): FileViewResult => ({ error: true, message });

function fileName(baseName: string): string {
  const safeName = baseName.replace(/\.\.|[/\\\x00-\x1f\x7f-\x9f]/g, '_');
  return Platform.OS === 'android' ? `${safeName}_${dayjs().format('YYYYMMDD-HHmmss')}.pdf` : `${safeName}.pdf`;
}

async function show(base64: string, name: string): Promise<FileViewResult> {
  let uri;
  try {
    uri = await download(name, base64);
  } catch (error) {
    return failed(Platform.OS === 'android' ? 'Error writeFile' : (error as Error).message);
  }
  try {
    await viewDocument(uri);
  } catch {
    return failed('Error FileViewer');
  }
  return { error: false, message: 'success' };
}

export async function mostrarArchivoBase64(
  base64: string,
  baseName: string,
  callback: (result: FileViewResult) => void,
): Promise<void> {
  callback(await show(base64, fileName(baseName)));
}
