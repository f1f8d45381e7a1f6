/** A `viewBox` cropped to an up or down chevron. With the full one, an icon 8 pixels high would shrink to a dot. */
export const CHEVRON_VIEW_BOX = '5 8 14 8';
