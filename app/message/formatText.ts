export interface TextSegment {
  text: string;
  bold: boolean;
}

/** What stands between two "%" is bold; any other "%" belongs to the text. */
export const formatText = (text: string): TextSegment[] =>
  text
    .split(/%([^%]+)%/)
    .map((part, index) => ({ text: part, bold: index % 2 === 1 }))
    .filter((segment) => segment.text !== '');
