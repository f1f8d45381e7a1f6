/*
 * Names the variants and colours of the buttons. Each name is both a value and a type, the type
 * being the union of the keys, and the look tables must have an entry for each key.
 */
import { enumeration } from '../enumeration';

export const ButtonVariants = enumeration('contained', 'outlined', 'text');
export type ButtonVariants = keyof typeof ButtonVariants;

export const IconButtonVariants = enumeration('contained', 'outlined');
export type IconButtonVariants = keyof typeof IconButtonVariants;

export const BgColors = enumeration(
  'primary',
  'secondary',
  'main',
  'neutral',
  'suplementary',
  'white',
  'dark',
  'transparent',
);
export type BgColors = keyof typeof BgColors;
