/**
 * Touch margin for each side: a height of 30 gives 7, and 44 or more gives 0.
 */
const MIN_TOUCH_SIZE = 44;

export const hitSlopFor = (height: number) => Math.max(0, (MIN_TOUCH_SIZE - height) / 2);
