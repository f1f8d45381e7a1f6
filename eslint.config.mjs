/*
 * Sets the lint rules and guards the layers of the project. The table of allowed imports is turned
 * into zones of forbidden ones, and each entry in `screens` gets a further zone that keeps it
 * apart from its neighbours. Both lists feed one rule, `import-x/no-restricted-paths`.
 */
import { readdirSync } from 'node:fs';

import { createTypeScriptImportResolver } from 'eslint-import-resolver-typescript';
import importX from 'eslint-plugin-import-x';
import reactHooks from 'eslint-plugin-react-hooks';
import tseslint from 'typescript-eslint';

/**
 * Lists for each folder which others it may import. Imports within a folder need no entry, and a
 * new top-level folder is not checked until it is added here.
 */
const mayImport = {
  platform: [],
  'design-system': ['platform'],
  core: ['platform'],
  services: ['core', 'platform'],
  app: ['services', 'core', 'platform', 'design-system'],
  screens: ['app', 'services', 'core', 'platform', 'design-system'],
  sandbox: [],
};
const folders = Object.keys(mayImport);

/**
 * The rule needs the forbidden folders, so the table is inverted. For `services`, which may import
 * `core` and `platform`, that leaves `design-system`, `app`, `screens` and `sandbox`.
 */
const zones = folders.map((folder) => ({
  target: `./${folder}`,
  from: folders.filter((other) => other !== folder && !mayImport[folder].includes(other)).map((other) => `./${other}`),
  message: `${folder}/ may import only from: ${[folder, ...mayImport[folder]].join(', ')}.`,
}));

/**
 * Read from disk relative to this config, so a new section is covered without a change here.
 */
const areas = readdirSync(new URL('screens', import.meta.url));
const areaZones = areas.map((area) => ({
  target: `./screens/${area}`,
  from: './screens',
  except: [`./${area}`],
  message: 'Sections in screens/ must not import from each other.',
}));

/**
 * Later entries override earlier ones for the files they match, so the exceptions must stay below
 * the general rules.
 */
export default tseslint.config(
  { ignores: ['node_modules', 'dist', '.cache', '.expo', 'android', 'ios'] },
  ...tseslint.configs.recommended,
  {
    plugins: { 'import-x': importX, 'react-hooks': reactHooks },
    settings: { 'import-x/resolver-next': [createTypeScriptImportResolver()] },
    rules: {
      ...reactHooks.configs.recommended.rules,
      // The React Compiler silently skips code that it can't compile. These two rules report it.
      'react-hooks/todo': 'error',
      'react-hooks/invariant': 'error',
      'import-x/no-restricted-paths': ['error', { zones: [...zones, ...areaZones] }],
      '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_', ignoreRestSiblings: true }],
      eqeqeq: ['error', 'always', { null: 'ignore' }],
      'no-restricted-properties': [
        'error',
        { property: 'toSorted', message: "The phones' JavaScript engine doesn't support it. Use [...list].sort(…)." },
      ],
      'no-console': 'off',
    },
  },
  {
    files: ['**/*.ts', '**/*.tsx'],
    // Unit tests are exempt, because they call `act` with and without `await`.
    ignores: ['**/*.test.ts', '**/*.test.tsx'],
    languageOptions: { parserOptions: { projectService: true } },
    rules: { '@typescript-eslint/no-floating-promises': 'error' },
  },
  {
    // The route table is the only file in `app` that may import screens.
    files: ['app/routes/RouteTable.ts'],
    rules: { 'import-x/no-restricted-paths': 'off' },
  },
  {
    files: ['**/*.js', '**/*.mjs', '**/*.test.ts', '**/*.test.tsx', 'jest.*.ts'],
    rules: { '@typescript-eslint/no-require-imports': 'off' },
  },
);
