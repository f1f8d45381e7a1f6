import { mayBeOpened } from './addressSchemes';

/** Opens a web page beside the app, and hands any other address to the system. */
export async function openAddress(address: string): Promise<boolean> {
  if (!mayBeOpened(address)) return false;
  if (/^https?:/i.test(address)) window.open(address, '_blank', 'noopener');
  else window.location.assign(address);
  return true;
}

/** A page cannot open the browser's settings. */
export const openSettings = async (): Promise<boolean> => false;
