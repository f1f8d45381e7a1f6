/*
 * Keeps a flat record of strings as JSON in one file. Failed reads and writes log just the error's
 * name and give an empty record or false, while a failed deletion rejects.
 */
import { files } from '@/platform/files';

const PARAMETER_FILE = 'info.json';

export async function getStringConstants(): Promise<Record<string, string>> {
  try {
    // Spreading turns a parsed `null` into an empty record.
    return { ...JSON.parse(await files.read(PARAMETER_FILE)) };
  } catch (error) {
    console.log(`${PARAMETER_FILE}:`, (error as Error).name);
    return {};
  }
}

export async function saveStringConstants(parameters: Record<string, string>): Promise<boolean> {
  try {
    await files.write(PARAMETER_FILE, JSON.stringify(parameters));
    return true;
  } catch (error) {
    console.log(`${PARAMETER_FILE}:`, (error as Error).name);
    return false;
  }
}

export async function deleteFileInfoJson(): Promise<void> {
  if (await files.exists(PARAMETER_FILE)) await files.remove(PARAMETER_FILE);
}
