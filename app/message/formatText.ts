export interface TextSegment {
  text: string;
  bold: boolean;
}

/** Marks the text between two "%" as bold. Any other "%" stays in the text. */
export const formatText = (text: string): TextSegment[] =>
  text
    .split(/%([^%]+)%/)
    .map((part, index) => ({ text: part, bold: index % 2 === 1 }))
    .filter((segment) => segment.text !== '');
