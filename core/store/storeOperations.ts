/*
 * Adds key checks, conversion to and from text, and error logging to keyValueStore. Functions that
 * take a key pass it to `accepted` first, and an invalid key ends the call or is left out. The
 * store is then called inside one of two wrappers, which log a failure and either swallow or
 * rethrow it. Setters differ in how they write text and getters in how they parse it, so the
 * result depends on the pair used.
 */
import { keyValueStore } from './keyValueStore';
import { getJsonParseOrValue } from './values';

// The code that writes and reads a record knows its type.
// eslint-disable-next-line @typescript-eslint/no-explicit-any
type Stored = any;

/** Null if nothing usable is stored, undefined if the store could not be read. */
type Read<T> = Promise<T | null | undefined>;

const isKey = (key: unknown) => typeof key === 'string' && key !== '';
/**
 * Turning a missing key into a string gives 'undefined' or 'null'. Reading or removing a single
 * key uses the looser `isKey`, so rows that already have these names stay reachable.
 */
const isWritableKey = (key: unknown) => isKey(key) && key !== 'undefined' && key !== 'null';

function accepted(key: unknown, isValid = isWritableKey): boolean {
  const valid = isValid(key);
  if (!valid) console.warn('Clave no válida:', key);
  return valid;
}

// Only the error's name is logged, because its message can contain part of the stored value.
const logFailure = (key: string, error: unknown) =>
  console.warn('Error en el almacenamiento:', key, (error as Error).name);

async function logAndSwallow<T>(key: string, work: () => Promise<T>): Promise<T | undefined> {
  try {
    return await work();
  } catch (error) {
    logFailure(key, error);
    return undefined;
  }
}

async function logAndRethrow<T>(key: string, work: () => Promise<T>): Promise<T> {
  try {
    return await work();
  } catch (error) {
    logFailure(key, error);
    throw error;
  }
}

export async function setStringFromAsyncStorage(key: string, text: string): Promise<void> {
  if (accepted(key)) await logAndSwallow(key, () => keyValueStore.set(key, text));
}

export async function setObjectFromAsyncStorage(key: string, value: unknown): Promise<void> {
  if (accepted(key)) await logAndSwallow(key, async () => keyValueStore.set(key, JSON.stringify(value ?? null)));
}

export const setValueToAsyncStorage = setObjectFromAsyncStorage;

export async function setValueFromAsyncStorage(key: string, value: unknown): Promise<boolean> {
  if (!accepted(key) || value === undefined || value === 'undefined') return false;
  // Null counts as an object and is stored as 'null'. Strings get no quotes, so the string '30'
  // comes back from getValueFromAsyncStorage as the number 30.
  const text = typeof value === 'object' ? JSON.stringify(value) : String(value);
  await logAndRethrow(key, () => keyValueStore.set(key, text));
  return true;
}

/**
 * The writes run side by side. If one fails, the promise rejects, but the others still go on. A
 * refused key only gives false at its position.
 */
export const setMultiValuesFromAsyncStorage = (record: Record<string, unknown>): Promise<boolean[]> =>
  Promise.all(Object.entries(record).map(([key, value]) => setValueFromAsyncStorage(key, value)));

export async function getStringFromAsyncStorage(key: string): Read<string> {
  if (!accepted(key, isKey)) return null;
  return logAndSwallow(key, async () => (await keyValueStore.get(key)) || null);
}

export async function getObjectFromAsyncStorage(key: string): Read<Stored> {
  if (!accepted(key, isKey)) return null;
  // A missing key is parsed as 'null'. Stored 0, false and "" also give null, and invalid JSON
  // gives undefined.
  return logAndSwallow(key, async () => JSON.parse((await keyValueStore.get(key)) ?? 'null') || null);
}

/** "30" is returned as a number, "030" as a string. */
export async function getValueFromAsyncStorage(key: string): Read<Stored> {
  const text = await getStringFromAsyncStorage(key);
  return text && getJsonParseOrValue(text);
}

export async function getMultipleValuesInAsyncStorage(keys: readonly string[]): Promise<Record<string, Stored>> {
  // Passing `accepted` itself to `filter` would hand it the index as `isValid`.
  const readable = keys.filter((key) => accepted(key));
  const pairs = await logAndRethrow(readable.join(), () => keyValueStore.getMany(readable));
  return Object.fromEntries(pairs.map(([key, text]) => [key, text && getJsonParseOrValue(text)]));
}

export async function removeValue(key: string): Promise<void> {
  if (accepted(key, isKey)) await logAndSwallow(key, () => keyValueStore.remove(key));
}

export async function removeValueFromAsyncStorage(key: string): Promise<void> {
  if (accepted(key, isKey)) await logAndRethrow(key, () => keyValueStore.remove(key));
}

export async function getAllKeys(): Promise<readonly string[]> {
  // If the keys can't be read, the clean-up functions get an empty list and remove nothing.
  return (await logAndSwallow('*', keyValueStore.keys)) ?? [];
}

export const getAllAsyncStorage = (): Promise<readonly [string, string | null][]> =>
  logAndRethrow('*', async () => keyValueStore.getMany((await keyValueStore.keys()).filter(isKey)));

export async function removeKeys(keys: readonly string[]): Promise<void> {
  await logAndSwallow('*', () => keyValueStore.removeMany(keys));
}
