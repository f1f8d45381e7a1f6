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
