import { origin } from './origin';

/** Whether the app itself may show this page: it has to use https or come from the sandbox. */
export const isWebUrl = (url: string): boolean =>
  /^https:\/\//i.test(url) || (origin() !== '' && url.startsWith(`${origin()}/`));
