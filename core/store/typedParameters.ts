import { GlobalData, parameter, type ParameterName, type StringConstants } from './GlobalStorage';
import { getJsonParseOrValue, transformformatJson } from './values';

/** A parameter, or the built-in one where the insurer's can't serve. */
function usable(name: ParameterName, given: StringConstants | undefined, canServe: (text: string) => boolean) {
  const value = parameter(name, given);
  return canServe(String(value)) ? value : parameter(name, {});
}

/** A parameter that is a whole number, such as a size or a count of days. */
export const numberParameter = (name: ParameterName, given?: StringConstants): number =>
  Number(usable(name, given, (text) => /^-?\d+$/.test(text)));

const isDate = (text: string) => /^\d{4}-\d\d-\d\d/.test(text) && !Number.isNaN(Date.parse(text));

/** A parameter that is a day: YYYY-MM-DD. */
export const dateParameter = (name: ParameterName, given?: StringConstants): string => usable(name, given, isDate);

const entriesOf = (text: string): string[] =>
  text
    .split(',')
    .map((entry) => entry.trim())
    .filter(Boolean);

/** A parameter whose entries are joined by commas. */
export const listParameter = (name: ParameterName, given?: StringConstants): string[] =>
  entriesOf(String(usable(name, given, (text) => entriesOf(text).length > 0)));

// eslint-disable-next-line @typescript-eslint/no-explicit-any
type Json = any;

/** Whether the value can stand where the built-in one does: of its kind, and with all that it has. */
function isLike(value: Json, builtIn: Json): boolean {
  if (Array.isArray(builtIn)) return Array.isArray(value) && value.every((entry) => isLike(entry, builtIn[0]));
  if (!(builtIn instanceof Object)) return typeof value === typeof builtIn;
  return value instanceof Object && Object.keys(builtIn).every((key) => isLike(value[key], builtIn[key]));
}

function parse(text: unknown): Json {
  const value = getJsonParseOrValue(text);
  return typeof value === 'string' ? transformformatJson(value) : value;
}

/** A parameter that holds JSON. A list serves as a whole or not at all; a record gets what it lacks. */
export function parsedParameter(name: ParameterName, given = GlobalData.StringConstants): Json {
  const builtIn = parse(parameter(name, {}));
  const value = parse(given[name]);
  if (Array.isArray(builtIn)) return isLike(value, builtIn) ? value : builtIn;
  if (!(value instanceof Object)) return builtIn;
  const fields = Object.entries(value).filter(([key, field]) => field !== '' && isLike(field, builtIn[key] ?? field));
  return { ...builtIn, ...Object.fromEntries(fields) };
}
