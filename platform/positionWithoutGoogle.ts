import type { Position } from './position';

/** On Android phones without Google services, returns the position from Android itself. Otherwise returns undefined. */
export const positionWithoutGoogle = async (): Promise<Position | undefined> => undefined;
