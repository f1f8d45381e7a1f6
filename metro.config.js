const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');
const { join } = require('node:path');

const { getDefaultConfig } = require('expo/metro-config');

const { refuseSandboxSettings } = require('./tools/sandboxSettings');

// Keep React Native's `fetch` on phones. Expo's replacement can't upload a file by its URI.
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1';

const config = getDefaultConfig(__dirname);
refuseSandboxSettings(process.env);

// Metro's cache ignores changes to settings, presets and compiler packages, so its version is a hash of them.
const hash = createHash('sha256');
for (const file of ['babel.config.js', 'package-lock.json']) hash.update(readFileSync(join(__dirname, file)));
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = hash.update(JSON.stringify(settings.sort())).digest('hex');

// These packages don't work in browsers, and a page that imports one of them can stay blank.
const phoneOnly = [
  '@react-native-community/geolocation',
  '@react-native-firebase/',
  'expo-secure-store',
  'react-native-keychain',
  'react-native-maps',
];
config.resolver.resolveRequest = (context, name, platform) => {
  if (platform === 'web' && phoneOnly.some((prefix) => name.startsWith(prefix))) {
    throw new Error(`${name} only works on phones. Add a ".web" version of ${context.originModulePath}.`);
  }
  return context.resolveRequest(context, name, platform);
};

// With `inlineRequires`, modules only run when they are first used, so the app starts faster.
const { getTransformOptions } = config.transformer;
config.transformer.getTransformOptions = async (...request) => {
  const options = await getTransformOptions(...request);
  return { ...options, transform: { ...options.transform, inlineRequires: true } };
};

module.exports = config;
