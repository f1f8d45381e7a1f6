import { Platform, type TextInputProps } from 'react-native';

const asTyped = { autoCapitalize: 'none', autoCorrect: false } as const;
/** With any other keyboard, iOS replaces dashes and quotation marks in a visible password. */
const password = { ...asTyped, keyboardType: 'ascii-capable' } as const;
const name = { autoCapitalize: 'words', autoCorrect: false } as const;

export const keyboards: Partial<Record<NonNullable<TextInputProps['autoComplete']>, TextInputProps>> = {
  // For document numbers. On iOS, this keyboard opens with digits but also has letters.
  username: { autoCapitalize: 'characters', autoCorrect: false, keyboardType: 'numbers-and-punctuation' },
  'current-password': password,
  'new-password': password,
  'one-time-code': { inputMode: 'numeric' },
  email: { ...asTyped, inputMode: 'email' },
  tel: { inputMode: 'tel' },
  'given-name': name,
  'additional-name': name,
  'family-name': name,
  // iOS corrects "Cra" and "Cll" to other words. On Android, `false` would turn off word suggestions.
  'street-address': { autoCorrect: Platform.OS === 'ios' ? false : undefined },
};

/** Removes spaces, and the invisible characters that address books put around a number. */
const withoutBlanks = (typed: string) => typed.replace(/[\s\u200B-\u200F\u202A-\u202E\u2060-\u2069]/g, '');

/** Returns the ten digits of a number such as "+57 (300) 555-0177". */
function phoneNumber(typed: string): string {
  const text = withoutBlanks(typed);
  const digits = text.replace(/[()-]/g, '').replace(/^\+57/, '');
  return /\d$/.test(text) && /^\d{10}$/.test(digits) ? digits : text;
}

export const cleaners: Partial<Record<NonNullable<TextInputProps['autoComplete']>, (typed: string) => string>> = {
  // Identity cards and this app show document numbers with dots.
  username: (typed) => withoutBlanks(typed).replaceAll('.', ''),
  email: withoutBlanks,
  tel: phoneNumber,
  // Address books store postal addresses on several lines.
  'street-address': (typed) => typed.replace(/\s*[\r\n\u2028\u2029]+\s*/g, ' '),
};
