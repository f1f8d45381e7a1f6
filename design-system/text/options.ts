/*
 * Lists the options of the text components. Most names are declared twice, as a value for use in
 * code and as a type that accepts any of its keys.
 */
import { enumeration } from '../enumeration';

/**
 * `Text` looks these names up in `typography`, so a new one needs an entry there.
 */
export const VariantText = enumeration('h1', 'h2', 'h3', 'h4', 'subtitle', 'body', 'button');
export type VariantText = keyof typeof VariantText;

export const TextAligns = enumeration('left', 'center', 'right');
export type TextAligns = keyof typeof TextAligns;

/**
 * Each name needs a function in `changes`. `Title Case` contains a space and must be written in
 * brackets.
 */
export const CaseTypes = enumeration('UpperCase', 'LowerCase', 'Capitalize', 'Title Case', 'noChange');
export type CaseTypes = keyof typeof CaseTypes;

export const InputModeOptions = enumeration(
  'none',
  'text',
  'decimal',
  'numeric',
  'tel',
  'search',
  'email',
  'url',
  'password',
);
export type InputModeOptions = keyof typeof InputModeOptions;

export const OnPressDecoratorsTypes = enumeration(
  'label',
  'errorText',
  'helperText',
  'startIcon',
  'endIcon',
  'clearValue',
);
export type OnPressDecoratorsTypes = keyof typeof OnPressDecoratorsTypes;

export const DevicesResolutions = enumeration('Tablet', 'Movil');
