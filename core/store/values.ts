/** One entry of the server's parameter list. */
export interface ParameterEntry {
  name: string;
  value: string;
}

/** A text of blanks alone hides what is built in. */
const withoutEnds = (text: string) => text.trim() || text;

/**
 * Names stay as they came, blanks included, and values lose those at their ends.
 * Of two entries with one name the later wins.
 */
export const transformDataParams = (entries: readonly ParameterEntry[]): Record<string, string> =>
  Object.fromEntries(entries.map(({ name, value }) => [name, withoutEnds(String(value))]));

// eslint-disable-next-line @typescript-eslint/no-explicit-any
export function getJsonParseOrValue(text: any): any {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

/** Reads a loosely written object: bare names, single quotes, a comma after the last member. */
// eslint-disable-next-line @typescript-eslint/no-explicit-any
export function transformformatJson(text: string): any {
  const strict = text
    .replace(/(\w+):/g, '"$1":')
    .replace(/'([^']*)'/g, '"$1"')
    .replace(/,(?=\s*})/, '');
  try {
    return JSON.parse(strict);
  } catch {
    return text;
  }
}
