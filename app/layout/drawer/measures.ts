/** As a fraction of the window's width. */
export const DRAWER_WIDTH = 0.78;

export const slideDurationMs = (isOpening: boolean) => (isOpening ? 350 : 100);
