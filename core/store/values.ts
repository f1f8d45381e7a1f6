/** One entry of the server's parameter list. */
export interface ParameterEntry {
  name: string;
  value: string;
}

/** Names stay as they came, blanks included; of two entries with one name the later wins. */
export const transformDataParams = (entries: readonly ParameterEntry[]): Record<string, string> =>
  Object.fromEntries(entries.map(({ name, value }) => [name, value]));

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
