const COMFORTABLE = 44;

/** How far the touch area of a small control reaches beyond its edges. */
export const hitSlopFor = (height: number) => Math.max(0, (COMFORTABLE - height) / 2);
