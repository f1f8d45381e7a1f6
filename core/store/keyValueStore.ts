import { keyValueStore as rows } from '@/platform/keyValueStore';
import { decryptValue, encryptValue } from '@/platform/valueEncryption';

import { constantesAmbiente, constantesLocales } from '../constants';

/** Whoever reads one of them out of the phone's storage could go on with the session. */
const SECRETS: readonly string[] = [
  constantesLocales.KEY_ACCESS_TOKEN,
  constantesLocales.KEY_TGT_TOKEN,
  constantesLocales.KEY_ST_TOKEN,
  constantesAmbiente.KEY_CAS_TICKET,
];

/** The last change of each key that the phone has not made yet, or has no room for: null where it is to go. */
const changes = new Map<string, { row: string | null }>();

/** The change counts from now on, whatever becomes of it. */
async function change(keys: readonly string[], row: string | null, made: () => Promise<void>): Promise<void> {
  const own = { row };
  for (const key of keys) changes.set(key, own);
  await made();
  for (const key of keys) if (changes.get(key) === own) changes.delete(key);
}

const changeRow = (key: string, row: string | null) =>
  change([key], row, () => (row === null ? rows.remove(key) : rows.set(key, row)));

/** Tries again what the phone had no room for. Answers whether a later start of the app will find all as it is now. */
export const flushPendingWrites = (): Promise<boolean> =>
  Promise.all([...changes].map(([key, { row }]) => changeRow(key, row))).then(
    () => true,
    () => false,
  );

function opened(key: string, stored: string | null): string | null {
  const { row } = changes.get(key) ?? { row: stored };
  return row && SECRETS.includes(key) ? decryptValue(row) : row;
}

/** The phone's store, in which the secrets of a session lie sealed. */
export const keyValueStore: typeof rows = {
  get: async (key) => opened(key, await rows.get(key)),
  set: async (key, text) => changeRow(key, SECRETS.includes(key) ? encryptValue(text) : text),
  getMany: async (keys) => (await rows.getMany(keys)).map(([key, row]) => [key, opened(key, row)] as const),
  async keys() {
    const all = new Set([...(await rows.keys()), ...changes.keys()]);
    return [...all].filter((key) => changes.get(key)?.row !== null);
  },
  remove: (key) => changeRow(key, null),
  removeMany: (keys) => change(keys, null, () => rows.removeMany(keys)),
};
