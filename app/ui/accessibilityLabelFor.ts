/** Returns a screen reader label that tells controls with the same text apart, such as "LLAMAR, Clínica Norte". */
export const accessibilityLabelFor = (text: string, ...labelContext: (string | undefined)[]): string =>
  [text, ...labelContext].filter(Boolean).join(', ');
