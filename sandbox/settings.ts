import { join } from 'node:path';

import { load } from '@expo/env';

export const root = join(__dirname, '..');

load(root, { silent: true });

/** The sandbox uses the app's own settings, so that both sides agree. */
export function setting(name: string): string {
  const value = process.env[`EXPO_PUBLIC_${name}`];
  if (!value) throw new Error(`EXPO_PUBLIC_${name} is not set: add it to .env or .env.local.`);
  return value;
}
