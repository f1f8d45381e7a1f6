/** The part of its box that a chevron up or down takes, for one that is to be so low that the rest would leave a dot. */
export const CHEVRON_BOX = '5 8 14 8';
