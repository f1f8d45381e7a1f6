const hasSevenDigits = (text: string) => /(?:\D*\d){7}/.test(text);

/** What to dial of a text that may hold more: who answers, opening hours, an extension, other numbers. */
export function phoneNumberIn(text: string | number): string {
  const pieces = String(text)
    .replace(/[\s()[\]]+/g, ' ')
    .match(/(?:[#*+] ?)?\d[^a-zÀ-ÿ/,:]*/gi);
  const piece = pieces?.find(hasSevenDigits) ?? pieces?.[0] ?? '';
  // Behind a whole number, " - " leads to the next one or to an extension.
  const first = piece.replace(/^((?:\D*\d){7,}?) - .*/, '$1');
  const number =
    /(?:\+57 )?\+?\d{10,}/.exec(piece) ??
    /^\+?\d{7,}/.exec(first) ??
    /^(?:\D*\d){7,12}(?!\d)/.exec(first) ??
    /^\D*\d+/.exec(first);
  return number?.[0] ?? '';
}

/** False for words, and for an extension or a 0 alone. */
export const hasPhoneNumber = (text: string | number) => hasSevenDigits(phoneNumberIn(text));
