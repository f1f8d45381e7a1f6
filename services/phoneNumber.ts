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
    // With the code of another country, or the "01" without which a toll-free number can't be reached.
    /(?:(?:\+\d{1,3}|\b01(?=\D+800))[ -]+)?\+?\d{10,}/.exec(piece) ??
    /^\+?\d{7,}/.exec(first) ??
    /^(?:\D*\d){7,12}(?!\d)/.exec(first) ??
    /^\D*\d+/.exec(first);
  // Those of the country have ten digits. An extension may follow without a word, but not within a group of digits.
  return (number?.[0] ?? '').replace(/^([36](?:\d{9}|(?:\D*\d){9}(?!\d))).*/, '$1');
}

/** False for words, and for an extension or a 0 alone. */
export const hasPhoneNumber = (text: string | number) => hasSevenDigits(phoneNumberIn(text));
