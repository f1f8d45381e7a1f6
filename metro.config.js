const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');
const { join } = require('node:path');

const { getDefaultConfig } = require('expo/metro-config');

const { refuseSandboxSettings } = require('./tools/sandboxSettings');

// Phones keep the `fetch` of React Native. The one that Expo puts in its place sends no file that is known by its
// address.
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1';

const config = getDefaultConfig(__dirname);
refuseSandboxSettings(process.env);

// The bundler keeps each compiled file, settings and all, and by itself takes no notice
// when a setting, a preset or a package of the compiler has changed since.
const compiler = createHash('sha256');
for (const file of ['babel.config.js', 'package-lock.json']) compiler.update(readFileSync(join(__dirname, file)));
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = compiler.update(JSON.stringify(settings.sort())).digest('hex');

// These packages have no browser half, or a useless one, and a page that reaches one of them can stay white.
const phoneOnly = [
  '@react-native-community/geolocation',
  '@react-native-firebase/',
  'expo-secure-store',
  'react-native-keychain',
  'react-native-maps',
];
config.resolver.resolveRequest = (context, name, platform) => {
  if (platform === 'web' && phoneOnly.some((start) => name.startsWith(start))) {
    throw new Error(`${name} is for phones only: ${context.originModulePath} needs a ".web" file beside it.`);
  }
  return context.resolveRequest(context, name, platform);
};

// A module runs when something of it is first used, and so a start runs only what its first screen needs.
const { getTransformOptions } = config.transformer;
config.transformer.getTransformOptions = async (...request) => {
  const options = await getTransformOptions(...request);
  return { ...options, transform: { ...options.transform, inlineRequires: true } };
};

module.exports = config;
