const hasSevenDigits = (text: string) => /(?:\D*\d){7}/.test(text);

/** Finds the number to dial in a string that may also contain names, opening hours, extensions or other numbers. */
export function phoneNumberIn(text: string | number): string {
  const pieces = String(text)
    .replace(/[\s()[\]]+/g, ' ')
    .match(/(?:[#*+] ?)?\d[^a-zÀ-ÿ/,:]*/gi);
  const piece = pieces?.find(hasSevenDigits) ?? pieces?.[0] ?? '';
  // After a complete number, " - " is followed by another number or an extension.
  const first = piece.replace(/^((?:\D*\d){7,}?) - .*/, '$1');
  const number =
    // Keeps a country code, and the "01" without which toll-free numbers cannot be reached.
    /(?:(?:\+\d{1,3}|\b01(?=\D+800))[ -]+)?\+?\d{10,}/.exec(piece) ??
    /^\+?\d{7,}/.exec(first) ??
    /^(?:\D*\d){7,12}(?!\d)/.exec(first) ??
    /^\D*\d+/.exec(first);
  // Colombian numbers have ten digits, and what follows is an extension. But "310 4455-1012" stays whole, because a
  // cut after the tenth digit would split its last group.
  return (number?.[0] ?? '').replace(/^([36](?:\d{9}|(?:\D*\d){9}(?!\d))).*/, '$1');
}

/** False for words, and for a lone extension or 0. */
export const hasPhoneNumber = (text: string | number) => hasSevenDigits(phoneNumberIn(text));
