const MIN_TOUCH_SIZE = 44;

/** The `hitSlop` with which a small control is large enough to touch. */
export const hitSlopFor = (height: number) => Math.max(0, (MIN_TOUCH_SIZE - height) / 2);
