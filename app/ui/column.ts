import { isTallWindow } from './isTallWindow';

/** Keeps the lines and fields of a screen from growing as wide as a tablet. */
export const column = { width: '100%', maxWidth: isTallWindow ? 640 : 480, alignSelf: 'center' } as const;
