/** What screen readers call a control that a screen has several of: its text, and whose it is. */
export const controlName = (text: string, ...whose: (string | undefined)[]): string =>
  [text, ...whose].filter(Boolean).join(', ');
