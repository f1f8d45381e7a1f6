// This file is plain JavaScript, because the bundler's configuration imports it.
const { readFileSync } = require('node:fs');
const { join } = require('node:path');

const { parseEnv } = require('@expo/env');

const allowedInProduction = [
  'EXPO_PUBLIC_BOOKING_PARTNER_CODE',
  'EXPO_PUBLIC_EMULATOR_POSITION',
  'EXPO_PUBLIC_MODULE_INTEGRITY',
  // Has no effect without the sandbox's relative URLs, which PROD builds refuse.
  'EXPO_PUBLIC_ORIGIN',
];

/** @param {Record<string, string | undefined>} settings */
function refuseSandboxSettings(settings) {
  if (settings.EXPO_PUBLIC_ENVIRONMENT !== 'PROD') return;
  const sandbox = parseEnv(readFileSync(join(__dirname, '../.env'), 'utf8'));
  const forgotten = Object.keys(sandbox).filter(
    (name) => settings[name] === sandbox[name] && !allowedInProduction.includes(name),
  );
  if (forgotten.length === 0) return;
  throw new Error(
    `A PROD build can't use the sandbox's values. Put others into .env.local or into the environment for ${forgotten.join(', ')}.`,
  );
}

module.exports = { refuseSandboxSettings };
