/*
 * Defines the square sizes of icons, and the corner radius and gap of buttons.
 */
import { enumeration } from '../enumeration';

/**
 * A new name also needs an entry in `sizes.icon`.
 */
export const IconSizes = enumeration('ExtraSmall', 'Little', 'Medium', 'Big');
export type IconSizes = keyof typeof IconSizes;

export const sizes = {
  icon: {
    ExtraSmall: { width: 16, height: 16 },
    Little: { width: 24, height: 24 },
    Medium: { width: 30, height: 30 },
    Big: { width: 48, height: 48 },
  },
  button: { borderRadius: 32, gap: 8 },
};
