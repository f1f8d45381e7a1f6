import { keyValueStore as rows } from '@/platform/keyValueStore';
import { decryptValue, encryptValue } from '@/platform/valueEncryption';

import { constantesAmbiente, constantesLocales } from '../constants';

/** Stored encrypted, because anyone who reads one of these from the phone could continue the session. */
const SECRETS: readonly string[] = [
  constantesLocales.KEY_ACCESS_TOKEN,
  constantesLocales.KEY_TGT_TOKEN,
  constantesLocales.KEY_ST_TOKEN,
  constantesAmbiente.KEY_CAS_TICKET,
];

/** Changes that are not stored yet, or that failed because the phone's storage is full. Null removes the key. */
const pendingChanges = new Map<string, { row: string | null }>();

/** Reads return the new value immediately, even if saving it fails. */
async function applyChange(keys: readonly string[], row: string | null, store: () => Promise<void>): Promise<void> {
  const pending = { row };
  for (const key of keys) pendingChanges.set(key, pending);
  await store();
  for (const key of keys) if (pendingChanges.get(key) === pending) pendingChanges.delete(key);
}

const changeRow = (key: string, row: string | null) =>
  applyChange([key], row, () => (row === null ? rows.remove(key) : rows.set(key, row)));

export const flushPendingWrites = (): Promise<boolean> =>
  Promise.all([...pendingChanges].map(([key, { row }]) => changeRow(key, row))).then(
    () => true,
    () => false,
  );

function currentValue(key: string, stored: string | null): string | null {
  const { row } = pendingChanges.get(key) ?? { row: stored };
  return row && SECRETS.includes(key) ? decryptValue(row) : row;
}

export const keyValueStore: typeof rows = {
  get: async (key) => currentValue(key, await rows.get(key)),
  set: async (key, text) => changeRow(key, SECRETS.includes(key) ? encryptValue(text) : text),
  getMany: async (keys) => (await rows.getMany(keys)).map(([key, row]) => [key, currentValue(key, row)] as const),
  async keys() {
    const all = new Set([...(await rows.keys()), ...pendingChanges.keys()]);
    return [...all].filter((key) => pendingChanges.get(key)?.row !== null);
  },
  remove: (key) => changeRow(key, null),
  removeMany: (keys) => applyChange(keys, null, () => rows.removeMany(keys)),
};
