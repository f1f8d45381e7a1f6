/** Of the window's width. */
export const DRAWER_WIDTH = 0.78;

/** How long the drawer and the screen move sideways, in milliseconds. */
export const slideTime = (isOpening: boolean) => (isOpening ? 350 : 100);
