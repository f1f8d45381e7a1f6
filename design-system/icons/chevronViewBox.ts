/** A `viewBox` cropped to a chevron up or down. With the full one, a very low icon would shrink to a dot. */
export const CHEVRON_VIEW_BOX = '5 8 14 8';
