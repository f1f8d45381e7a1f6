export interface ParameterEntry {
  name: string;
  value: string;
}

/** Keeps a value that consists only of spaces, because an empty one would be replaced by the built-in value. */
const trimUnlessBlank = (text: string) => text.trim() || text;

export const transformDataParams = (entries: readonly ParameterEntry[]): Record<string, string> =>
  Object.fromEntries(entries.map(({ name, value }) => [name, trimUnlessBlank(String(value))]));

// eslint-disable-next-line @typescript-eslint/no-explicit-any
export function getJsonParseOrValue(text: any): any {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

/** Parses an object with unquoted names, single quotes or a trailing comma. Returns any other string unchanged. */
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
