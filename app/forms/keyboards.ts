import type { TextInputProps } from 'react-native';

const asTyped = { autoCapitalize: 'none', autoCorrect: false } as const;
const name = { autoCapitalize: 'words', autoCorrect: false } as const;

/** The keyboard that suits what a field is filled with. */
export const keyboards: Partial<Record<NonNullable<TextInputProps['autoComplete']>, TextInputProps>> = {
  // A document number. iOS has a keyboard that opens with the digits and still has the letters.
  username: { ...asTyped, keyboardType: 'numbers-and-punctuation' },
  'current-password': asTyped,
  'new-password': asTyped,
  'one-time-code': { inputMode: 'numeric' },
  email: { ...asTyped, inputMode: 'email' },
  tel: { inputMode: 'tel' },
  'given-name': name,
  'additional-name': name,
  'family-name': name,
};

/** What is copied with a number or an address, or written to read it more easily, and is no part of it. */
export const strays: Partial<Record<NonNullable<TextInputProps['autoComplete']>, RegExp>> = {
  // Identity cards and the app itself show a document number with points.
  username: /[\s.]/g,
  email: /\s/g,
  tel: /\s/g,
};
