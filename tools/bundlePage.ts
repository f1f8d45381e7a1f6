import { load } from '@expo/env';
import { build, type Plugin } from 'esbuild';

const web = ['.web.tsx', '.web.ts', '.web.js'];
const asData = ['.ttf', '.otf', '.png', '.jpg', '.gif'];

/** Replaces package files that import something browsers don't have. No page needs these files. */
const withoutPhoneFiles: Plugin = {
  name: 'without-phone-files',
  setup({ onLoad }) {
    onLoad({ filter: /ts-declarations.global|NativeSvgSoundModule/ }, () => ({ contents: 'module.exports = {};' }));
  },
};

/** Takes a second, while the app's own bundler would take much longer. Imports are relative to the root folder. */
export async function bundlePage(title: string, script: string): Promise<string> {
  load(process.cwd(), { silent: true });
  const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));

  const { outputFiles } = await build({
    stdin: { contents: script, resolveDir: process.cwd() },
    bundle: true,
    write: false,
    logLevel: 'error',
    format: 'iife',
    jsx: 'automatic',
    alias: {
      'react-native': 'react-native-web',
      '@react-native/assets-registry/registry': 'react-native-web/dist/modules/AssetRegistry',
    },
    resolveExtensions: [...web, '.tsx', '.ts', '.js', '.json'],
    plugins: [withoutPhoneFiles],
    loader: { '.js': 'jsx', ...Object.fromEntries(asData.map((extension) => [extension, 'dataurl'])) },
    define: {
      __DEV__: 'false',
      global: 'globalThis',
      'process.env.NODE_ENV': '"production"',
      'process.env.EXPO_OS': '"web"',
      'process.env': '{}',
      ...Object.fromEntries(settings.map(([name, value]) => [`process.env.${name}`, JSON.stringify(value)])),
    },
  });
  // A script that contains `<!--` can hide its own end from the browser.
  const code = outputFiles[0]!.text.replaceAll('<!--', '<\\!--');
  return `<!DOCTYPE html>
<html lang="es">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>${title}</title>
<style>html, body, #root { height: 100%; margin: 0 }</style>
<div id="root"></div>
<script>${code}</script>
</html>
`;
}
