/** A `viewBox` cropped to a chevron up or down. With the full one, a very low icon would shrink to a dot. */
export const CHEVRON_BOX = '5 8 14 8';
