import type { Position } from './position';

/** What Android's own providers find, where the phone lacks the services of Google. Undefined on every other phone. */
export const positionWithoutGoogle = async (): Promise<Position | undefined> => undefined;
