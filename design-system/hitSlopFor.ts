const MIN_TOUCH_SIZE = 44;

/** Returns the `hitSlop` that makes a small control large enough to touch. */
export const hitSlopFor = (height: number) => Math.max(0, (MIN_TOUCH_SIZE - height) / 2);
