// Plain JavaScript, because the bundler's configuration needs it.
const { readFileSync } = require('node:fs');
const { join } = require('node:path');

const { parseEnv } = require('@expo/env');

/** What holds for the insurer, too. An origin counts only for addresses that are the sandbox's themselves. */
const shared = [
  'EXPO_PUBLIC_BOOKING_PARTNER_CODE',
  'EXPO_PUBLIC_EMULATOR_POSITION',
  'EXPO_PUBLIC_MODULE_INTEGRITY',
  'EXPO_PUBLIC_ORIGIN',
];

/**
 * In an app for members, a setting with the sandbox's value is one that was forgotten.
 *
 * @param {Record<string, string | undefined>} settings
 */
function refuseSandboxSettings(settings) {
  if (settings.EXPO_PUBLIC_ENVIRONMENT !== 'PROD') return;
  const sandbox = parseEnv(readFileSync(join(__dirname, '../.env'), 'utf8'));
  const forgotten = Object.keys(sandbox).filter((name) => settings[name] === sandbox[name] && !shared.includes(name));
  if (forgotten.length === 0) return;
  throw new Error(
    `In PROD, the values of the sandbox count as missing. Put others into .env.local or into the environment for ${forgotten.join(', ')}.`,
  );
}

module.exports = { refuseSandboxSettings };
