/*
 * Derives the relay worker's addresses from `settings`. A slash is added after each relay host, so
 * those two values should not end with one.
 */
import { settings } from '@/core/environment/settings';

export const cdns = { CLOUDFLARE: 'CLOUDFLARE', JSDELIVR: 'JSDELIVR' } as const;

export const environments = { prod: 'prod', pre: 'pre' } as const;

export const urls = {
  PUBLIC_KEY_PEM_PRE: `${settings.RELAY_URL_PRE}/jwe/publickey`,
  PUBLIC_KEY_PEM_PROD: `${settings.RELAY_URL_PROD}/jwe/publickey`,
  CLOUDFLARE: settings.MODULE_URL_CLOUDFLARE,
  JSDELIVR: settings.MODULE_URL_JSDELIVR,
};
