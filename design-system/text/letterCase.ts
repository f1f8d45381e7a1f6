/*
 * Changes the letter case of text, with one function for each option and `getCaseType` to choose
 * among them.
 */
import type { CaseTypes } from './options';

export function Capitalize(text: string) {
  // Splitting by destructuring keeps a character made of two code units whole. An empty text gives
  // an empty `first`.
  const [first = '', ...rest] = text.toLowerCase();
  return first.toUpperCase() + rest.join('');
}

export function TitleCase(text: string) {
  // The blank is captured and put back, so spaces and line breaks stay as they were.
  return text.toLowerCase().replace(/(^|\s)(\S)/gu, (_, blank: string, first: string) => blank + first.toUpperCase());
}

/**
 * The `Record` type makes the compiler demand a function for each new letter case.
 */
const changes: Record<CaseTypes, (text: string) => string> = {
  UpperCase: (text) => text.toUpperCase(),
  LowerCase: (text) => text.toLowerCase(),
  Capitalize,
  'Title Case': TitleCase,
  noChange: (text) => text,
};

export function getCaseType<Content>(content: Content, caseType?: CaseTypes) {
  return typeof content === 'string' && caseType ? changes[caseType](content) : content;
}
