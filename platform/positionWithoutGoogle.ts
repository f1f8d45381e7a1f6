import type { Position } from './position';

/** Always undefined here. `positionWithoutGoogle.android.ts` is for Android phones without Google services. */
export const positionWithoutGoogle = async (): Promise<Position | undefined> => undefined;
