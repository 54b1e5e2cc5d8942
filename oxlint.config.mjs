import { readdirSync } from 'node:fs';

import { defineConfig } from 'oxlint';

/** Flows do not use one another: they meet at the doors in `src/rental/routes/`. */
const flows = ['start-rental', 'ride', 'return', 'reports', 'memberships'];

/** Imports run one way: a folder of `src/` uses the rows above its own. */
const order = [
  ['assets', 'locales', 'localisation'],
  ['theme'],
  ['services'],
  ['shell'],
  ['catalogue'],
  ['account'],
  ['maps'],
  ['rental'],
  ['steps'],
  ['offer'],
  flows,
  ['gallery'],
  ['routes'],
];

const folders = readdirSync(`${import.meta.dirname}/src`).filter(name => !name.includes('.'));

const borders = folders.map(folder => {
  const row = order.find(names => names.includes(folder));
  if (!row) throw new Error(`src/${folder} has no place in the order of oxlint.config.mjs`);
  const below = order.slice(order.indexOf(row) + 1).flat();
  const closed = row === flows ? [...flows.filter(other => other !== folder), ...below] : below;
  const pattern = `^@/(${closed.join('|')})(/|$)`;
  const message = 'Imports run one way: the order stands in oxlint.config.mjs.';
  return {
    files: [`src/${folder}/**`],
    rules: { 'borders/closed': ['error', { pattern, message }] },
  };
});

export default defineConfig({
  plugins: ['typescript', 'react', 'import', 'unicorn', 'jsx-a11y'],
  jsPlugins: ['./scripts/lint/borders.mjs'],
  categories: { correctness: 'error' },
  rules: {
    'react/rules-of-hooks': 'error',
    'react/exhaustive-deps': 'error',
    'typescript/no-explicit-any': 'error',
    'typescript/no-non-null-assertion': 'error',
    'typescript/switch-exhaustiveness-check': 'error',
    'typescript/consistent-type-imports': 'error',
    'import/no-cycle': 'error',
    eqeqeq: ['error', 'smart'],
    'no-console': 'error',
  },
  overrides: [
    ...borders,
    {
      files: ['sandbox/**', 'scripts/**', 'tests/**'],
      rules: { 'no-console': 'off', 'no-empty-pattern': 'off' },
    },
    { files: ['src/locales/**'], rules: { 'unicorn/no-thenable': 'off' } },
  ],
  ignorePatterns: ['dist', 'android', 'ios', 'node_modules', '.expo'],
});
