import { isTallWindow } from './isTallWindow';

/** Keeps a screen's content from becoming too wide on tablets. */
export const column = { width: '100%', maxWidth: isTallWindow ? 640 : 480, alignSelf: 'center' } as const;
