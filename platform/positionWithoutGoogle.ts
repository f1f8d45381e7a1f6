import type { Position } from './position';

/** Only Android phones without Google services need this. */
export const positionWithoutGoogle = async (): Promise<Position | undefined> => undefined;
