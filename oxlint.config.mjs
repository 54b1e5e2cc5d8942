import { readdirSync } from 'node:fs';

import { defineConfig } from 'oxlint';

/** These folders only open each other's screens, through `src/rental/routes/`. */
const flows = ['start-rental', 'ride', 'return', 'reports', 'memberships'];

/** The layers of `src/`: a folder may not import from the rows below its own. */
const layers = [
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

const layerRules = folders.map(folder => {
  const layer = layers.find(names => names.includes(folder));
  if (!layer) throw new Error(`src/${folder} is missing in the layers of oxlint.config.mjs`);
  const lower = layers.slice(layers.indexOf(layer) + 1).flat();
  const otherFlows = layer === flows ? flows.filter(flow => flow !== folder) : [];
  const pattern = `^@/(${[...otherFlows, ...lower].join('|')})(/|$)`;
  const message = 'Imports run one way: see the layers in oxlint.config.mjs.';
  return {
    files: [`src/${folder}/**`],
    rules: { 'layers/restricted-imports': ['error', { pattern, message }] },
  };
});

export default defineConfig({
  plugins: ['typescript', 'react', 'import', 'unicorn', 'jsx-a11y'],
  jsPlugins: ['./scripts/lint/layers.mjs'],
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
    ...layerRules,
    {
      files: ['sandbox/**', 'scripts/**', 'tests/**'],
      rules: { 'no-console': 'off', 'no-empty-pattern': 'off' },
    },
    { files: ['src/locales/**'], rules: { 'unicorn/no-thenable': 'off' } },
  ],
  ignorePatterns: ['dist', 'android', 'ios', 'node_modules', '.expo'],
});
