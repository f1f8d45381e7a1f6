import { Platform, type TextInputProps } from 'react-native';

const asTyped = { autoCapitalize: 'none', autoCorrect: false } as const;
/** iOS changes dashes and quotation marks on its other keyboards while a password can be read. */
const password = { ...asTyped, keyboardType: 'ascii-capable' } as const;
const name = { autoCapitalize: 'words', autoCorrect: false } as const;

/** The keyboard that suits what a field is filled with. */
export const keyboards: Partial<Record<NonNullable<TextInputProps['autoComplete']>, TextInputProps>> = {
  // A document number. iOS has a keyboard that opens with the digits and still has the letters.
  username: { autoCapitalize: 'characters', autoCorrect: false, keyboardType: 'numbers-and-punctuation' },
  'current-password': password,
  'new-password': password,
  'one-time-code': { inputMode: 'numeric' },
  email: { ...asTyped, inputMode: 'email' },
  tel: { inputMode: 'tel' },
  'given-name': name,
  'additional-name': name,
  'family-name': name,
  // An iPhone makes words of "Cra" and "Cll". Android would no longer offer any.
  'street-address': { autoCorrect: Platform.OS === 'ios' ? false : undefined },
};

/** With the blanks go the unseen marks that address books put around a number. */
const withoutBlanks = (typed: string) => typed.replace(/[\s\u200B-\u200F\u202A-\u202E\u2060-\u2069]/g, '');

/** The ten digits of a number that stands as phones offer it, "+57 (300) 555-0177". Of any other only blanks go. */
function phoneNumber(typed: string): string {
  const text = withoutBlanks(typed);
  const digits = text.replace(/[()-]/g, '').replace(/^\+57/, '');
  return /\d$/.test(text) && /^\d{10}$/.test(digits) ? digits : text;
}

/** Take away what is copied with a number or an address, or written to read it more easily, and is no part of it. */
export const cleaners: Partial<Record<NonNullable<TextInputProps['autoComplete']>, (typed: string) => string>> = {
  // Identity cards and the app itself show a document number with points.
  username: (typed) => withoutBlanks(typed).replaceAll('.', ''),
  email: withoutBlanks,
  tel: phoneNumber,
  // Address books keep an address in several lines.
  'street-address': (typed) => typed.replace(/\s*[\r\n\u2028\u2029]+\s*/g, ' '),
};
