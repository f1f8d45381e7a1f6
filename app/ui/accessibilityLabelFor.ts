/** What screen readers call a control that a screen has several of: its text, and whose it is. */
export const accessibilityLabelFor = (text: string, ...labelContext: (string | undefined)[]): string =>
  [text, ...labelContext].filter(Boolean).join(', ');
