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

const opened = (key: string, row: string | null) => (row && SECRETS.includes(key) ? unseal(row) : row);

/** The phone's store, in which the secrets of a session lie sealed. */
export const keyValueStore: typeof rows = {
  get: async (key) => opened(key, await rows.get(key)),
  set: async (key, text) => rows.set(key, SECRETS.includes(key) ? seal(text) : text),
  getMany: async (keys) => (await rows.getMany(keys)).map(([key, row]) => [key, opened(key, row)] as const),
  keys: () => rows.keys(),
  remove: (key) => rows.remove(key),
  removeMany: (keys) => rows.removeMany(keys),
};
