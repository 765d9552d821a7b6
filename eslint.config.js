const { defineConfig, globalIgnores } = require('eslint/config');
const expo = require('eslint-config-expo/flat');
const prettier = require('eslint-plugin-prettier/recommended');
const { readdirSync } = require('node:fs');

const phoneFaults = require('./scripts/phoneFaults');

// The rooms from the ground up: each imports only from itself and from the rooms before it.
const rooms = [
  'platform',
  'core',
  'api',
  'controllers',
  'theme',
  'i18n',
  'hooks',
  'components',
  'screens',
  'navigation',
  'app',
];

const upward = rooms.slice(0, -1).map((room, index) => ({
  target: `./src/${room}`,
  from: rooms.slice(index + 1).map((above) => `./src/${above}`),
  message: 'A room imports only from the rooms below it.',
}));

// Screen areas meet through route names, the store and the kit.
const areas = readdirSync('src/screens', { withFileTypes: true }).filter((entry) => entry.isDirectory());
const sideways = areas.map(({ name }) => ({
  target: `./src/screens/${name}`,
  from: './src/screens',
  except: [`./${name}`],
  message: 'Areas do not import from each other: move the shared part into components or hooks.',
}));

module.exports = defineConfig([
  globalIgnores(['dist', 'android', 'ios', '.cache', 'test-results', 'playwright-report']),
  expo,
  prettier,
  {
    files: ['**/*.{ts,tsx}'],
    rules: {
      '@typescript-eslint/no-explicit-any': 'error',
      // An enumeration is a table and a type of one name; the compiler reports real redeclarations.
      '@typescript-eslint/no-redeclare': 'off',
      'import/no-cycle': 'off',
      // The compiler knows what a module exports.
      'import/namespace': 'off',
      'import/default': 'off',
      'import/no-restricted-paths': ['error', { zones: [...upward, ...sideways] }],
      // The React compiler can't translate all that the language has, and leaves out the whole function.
      'react-hooks/todo': 'error',
      // From afar to near: packages, other rooms, files close by.
      'import/order': [
        'error',
        {
          groups: ['builtin', 'external', 'internal', ['sibling', 'index']],
          pathGroups: [
            { pattern: '@/**', group: 'internal' },
            ...['../../../**', '../../**', '../**'].map((pattern) => ({
              pattern,
              group: 'sibling',
              position: 'before',
            })),
          ],
          distinctGroup: false,
          pathGroupsExcludedImportTypes: ['builtin'],
          'newlines-between': 'always',
          alphabetize: { order: 'asc', caseInsensitive: true },
        },
      ],
    },
  },
  {
    files: ['e2e/*.spec.ts'],
    rules: {
      'no-restricted-imports': [
        'error',
        {
          name: '@playwright/test',
          message: "Import from './test': it also fails a test that lacks a text.",
        },
      ],
    },
  },
  {
    files: ['src/**/*.{ts,tsx}'],
    ignores: ['**/*.web.{ts,tsx}', '**/*.test.{ts,tsx}', '**/browser/**'],
    rules: {
      'no-restricted-imports': [
        'error',
        {
          patterns: [
            {
              regex: '(/browser/|/browser[A-Z]|\\.web$)',
              message: 'This works only in a browser: a platform twin (*.web.tsx) may import it.',
            },
            {
              regex: '^@shopify/flash-list$',
              importNames: ['FlashList'],
              message:
                "Import it from '@/components/lists/FlashList', which measures covered screens rightly.",
            },
          ],
        },
      ],
      'phones/no-number-outside-text': 'error',
      'phones/rendering-thread': 'error',
    },
    plugins: { phones: phoneFaults },
    languageOptions: { parserOptions: { project: './tsconfig.json' } },
  },
]);
