/**
 * Any phone in Colombia reaches these, in whatever groups they are written: an international number, a toll-free one, a
 * mobile one, and a landline with its area code. A "57" that lacks its "+" is left out.
 */
const COMPLETE = /\+(?:[ .-]?\d){10,12}\b|(?<=\b(?:57)?)(?:01\D*800|3\d\d|60\d)\D*\d(?:[ .-]?\d){6}\b/;

/** The first groups that have seven digits together, or else a short code. */
const OTHER = /^(?:\D*\d){7,}?\b|^\D*\d\S*/;

const hasSevenDigits = (text: string) => /(?:\D*\d){7}/.test(text);

/** What to dial of a text that may hold more: who answers, opening hours, an extension, other numbers. */
export function phoneNumberIn(text: string | number): string {
  const pieces = String(text)
    .replace(/[\s()[\]]+/g, ' ')
    .match(/(?:[#*+] ?)?\d[^a-zÀ-ÿ/,]*/gi);
  const piece = pieces?.find(hasSevenDigits) ?? pieces?.[0] ?? '';
  return (COMPLETE.exec(piece) ?? OTHER.exec(piece))?.[0] ?? '';
}

/** False for words, and for an extension or a 0 alone. */
export const hasPhoneNumber = (text: string | number) => hasSevenDigits(phoneNumberIn(text));
