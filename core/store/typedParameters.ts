import { GlobalData, parameter, type ParameterName, type StringConstants } from './GlobalStorage';
import { getJsonParseOrValue, transformformatJson } from './values';

/** Returns the parameter, or the built-in value if the insurer's value is invalid. */
function validParameter(name: ParameterName, given: StringConstants | undefined, isValid: (text: string) => boolean) {
  const value = parameter(name, given);
  return isValid(String(value)) ? value : parameter(name, {});
}

export const numberParameter = (name: ParameterName, given?: StringConstants): number =>
  Number(validParameter(name, given, (text) => /^-?\d+$/.test(text)));

const isDate = (text: string) => /^\d{4}-\d\d-\d\d/.test(text) && !Number.isNaN(Date.parse(text));

export const dateParameter = (name: ParameterName, given?: StringConstants): string =>
  validParameter(name, given, isDate);

const entriesOf = (text: string): string[] =>
  text
    .split(',')
    .map((entry) => entry.trim())
    .filter(Boolean);

export const listParameter = (name: ParameterName, given?: StringConstants): string[] =>
  entriesOf(String(validParameter(name, given, (text) => entriesOf(text).length > 0)));

// eslint-disable-next-line @typescript-eslint/no-explicit-any
type Json = any;

/** Whether the value has the same type as the built-in one, and all of its fields. */
function isLike(value: Json, builtIn: Json): boolean {
  if (Array.isArray(builtIn)) return Array.isArray(value) && value.every((entry) => isLike(entry, builtIn[0]));
  if (!(builtIn instanceof Object)) return typeof value === typeof builtIn;
  return value instanceof Object && Object.keys(builtIn).every((key) => isLike(value[key], builtIn[key]));
}

function parse(text: unknown): Json {
  const value = getJsonParseOrValue(text);
  return typeof value === 'string' ? transformformatJson(value) : value;
}

/** Built-in values replace an invalid list as a whole, but only the missing or invalid fields of a record. */
export function parsedParameter(name: ParameterName, given = GlobalData.StringConstants): Json {
  const builtIn = parse(parameter(name, {}));
  const value = parse(given[name]);
  if (Array.isArray(builtIn)) return isLike(value, builtIn) ? value : builtIn;
  if (!(value instanceof Object)) return builtIn;
  const fields = Object.entries(value).filter(([key, field]) => field !== '' && isLike(field, builtIn[key] ?? field));
  return { ...builtIn, ...Object.fromEntries(fields) };
}
