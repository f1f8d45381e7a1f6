import { origin } from './origin';

/** Whether an outside page may be shown within the app: over https, or from the sandbox. */
export const isPageAddress = (address: string): boolean =>
  /^https:\/\//i.test(address) || (origin() !== '' && address.startsWith(`${origin()}/`));
