/*
 * Centers content in a column that fills narrow windows and stops at 640 or 480.
 */
import { isTallWindow } from './isTallWindow';

export const column = { width: '100%', maxWidth: isTallWindow ? 640 : 480, alignSelf: 'center' } as const;
