import { availableParallelism } from 'node:os';

import { defineConfig } from '@playwright/test';

import { requireBrowser } from './scripts/machine.mjs';

const sandboxPort = Number(process.env.EXPO_PUBLIC_SANDBOX_PORT ?? 4700);
const app = `http://localhost:${sandboxPort + 10}`;
const workbench = `http://localhost:${sandboxPort + 11}`;

export default defineConfig({
  testDir: 'tests/browser',
  fullyParallel: true,
  workers: Math.min(8, availableParallelism()),
  // On a busy machine a click can come too early. A test that needs this is listed as flaky.
  retries: 1,
  forbidOnly: Boolean(process.env.CI),
  reporter: process.env.CI ? 'list' : 'line',
  timeout: 120_000,
  expect: { timeout: 30_000 },
  use: {
    baseURL: app,
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    locale: 'en-US',
    timezoneId: 'UTC',
    permissions: ['geolocation'],
    launchOptions: { executablePath: requireBrowser() },
    trace: 'on-first-retry',
  },
  webServer: [
    {
      command: 'node --import tsx sandbox/server.ts',
      url: `http://localhost:${sandboxPort}/`,
      env: { SANDBOX_PORT: String(sandboxPort), SANDBOX_APP_URL: app },
      stdout: 'ignore',
    },
    { command: `node scripts/serve.mjs dist/web ${sandboxPort + 10}`, url: app },
    { command: `node scripts/serve.mjs dist/workbench ${sandboxPort + 11}`, url: workbench },
  ],
});
