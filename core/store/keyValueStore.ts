import { keyValueStore as rows } from '@/platform/keyValueStore';
import { seal, unseal } from '@/platform/seal';

import { constantesAmbiente, constantesLocales } from '../constants';

/** Whoever reads one of them out of the phone's storage could go on with the session. */
const SECRETS: readonly string[] = [
  constantesLocales.KEY_ACCESS_TOKEN,
  constantesLocales.KEY_TGT_TOKEN,
  constantesLocales.KEY_ST_TOKEN,
  constantesAmbiente.KEY_CAS_TICKET,
];

/** What a phone without room has not stored, and null for what it has not removed. It counts until the app ends. */
const missed = new Map<string, string | null>();

/** Whether a later start of the app will find all as it is now. */
export const isAllStored = (): boolean => missed.size === 0;

/** Fails with the phone's store, though what was to change counts all the same. */
async function change(keys: readonly string[], row: string | null, stored: Promise<void>): Promise<void> {
  try {
    await stored;
    for (const key of keys) missed.delete(key);
  } catch (error) {
    for (const key of keys) missed.set(key, row);
    throw error;
  }
}

function opened(key: string, stored: string | null): string | null {
  const row = missed.has(key) ? missed.get(key)! : stored;
  return row && SECRETS.includes(key) ? unseal(row) : row;
}

/** The phone's store, in which the secrets of a session lie sealed. */
export const keyValueStore: typeof rows = {
  get: async (key) => opened(key, await rows.get(key)),
  async set(key, text) {
    const row = SECRETS.includes(key) ? seal(text) : text;
    await change([key], row, rows.set(key, row));
  },
  getMany: async (keys) => (await rows.getMany(keys)).map(([key, row]) => [key, opened(key, row)] as const),
  async keys() {
    const all = new Set([...(await rows.keys()), ...missed.keys()]);
    return [...all].filter((key) => missed.get(key) !== null);
  },
  remove: (key) => change([key], null, rows.remove(key)),
  removeMany: (keys) => change(keys, null, rows.removeMany(keys)),
};
