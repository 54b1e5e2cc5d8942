// `npm test`: every check but the builds for phones, which `.ci/run` adds.
import { spawnSync } from 'node:child_process';

import { requireBrowser, requireNode, requirePackages } from './requirements.mjs';

requireNode();
requirePackages();
requireBrowser();

const browserBuild = 'expo export --platform web --output-dir';
const checks = [
  { name: 'Format', command: 'oxfmt --check' },
  { name: 'Route types', command: 'expo customize tsconfig.json' },
  {
    name: 'Types and lint',
    command: 'oxlint -c oxlint.config.mjs --type-aware --type-check --deny-warnings',
  },
  { name: 'Unit tests', command: 'jest' },
  { name: 'Browser build', command: `${browserBuild} dist/web` },
  {
    name: 'Workbench build',
    command: `${browserBuild} dist/workbench`,
    environment: { ROUTES: './tests/browser/workbench' },
  },
  { name: 'Browser tests', command: 'playwright test' },
];

for (const { name, command, environment } of checks) {
  console.log(`\n${name}: ${command}`);
  const { status } = spawnSync('npx', ['--no-install', ...command.split(' ')], {
    stdio: 'inherit',
    shell: process.platform === 'win32',
    env: {
      ...process.env,
      // Not the ports of `npm start`, so that both can run at the same time.
      EXPO_PUBLIC_SANDBOX_PORT: process.env.EXPO_PUBLIC_SANDBOX_PORT ?? '4700',
      EXPO_NO_TELEMETRY: '1',
      // Ignores the .env file: it names an operator's servers, which are only for builds.
      EXPO_NO_DOTENV: '1',
      ...environment,
    },
  });
  if (status !== 0) {
    console.error(`\n${name} failed.`);
    process.exit(1);
  }
}
console.log('\nAll checks passed.');
