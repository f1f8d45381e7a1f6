import { origin } from './origin';

/** Whether an outside page may be shown within the app: over https, or from the sandbox. */
export const isWebUrl = (address: string): boolean =>
  /^https:\/\//i.test(address) || (origin() !== '' && address.startsWith(`${origin()}/`));
