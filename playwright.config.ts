import { availableParallelism } from 'node:os';

import { defineConfig } from '@playwright/test';

import { requireBrowser } from './scripts/requirements.mjs';

const sandboxPort = Number(process.env.EXPO_PUBLIC_SANDBOX_PORT ?? 4700);
const appPort = sandboxPort + 10;
const workbenchPort = sandboxPort + 11;
const appUrl = `http://localhost:${appPort}`;

export default defineConfig({
  testDir: 'tests/browser',
  fullyParallel: true,
  workers: Math.min(8, availableParallelism()),
  // On a busy machine a click can come too early. A test that passes only now is listed as flaky.
  retries: 1,
  forbidOnly: Boolean(process.env.CI),
  reporter: process.env.CI ? 'list' : 'line',
  timeout: 120_000,
  expect: { timeout: 30_000 },
  use: {
    baseURL: appUrl,
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    locale: 'en-US',
    timezoneId: 'UTC',
    permissions: ['geolocation'],
    launchOptions: { executablePath: requireBrowser() },
    trace: 'on-first-retry',
  },
  // Given by port, not by URL: Playwright would request a URL through a company's proxy.
  webServer: [
    {
      command: 'node --import tsx sandbox/server.ts',
      port: sandboxPort,
      env: { SANDBOX_PORT: String(sandboxPort), SANDBOX_APP_URL: appUrl },
      stdout: 'ignore',
    },
    { command: `node scripts/serve.mjs dist/web ${appPort}`, port: appPort },
    { command: `node scripts/serve.mjs dist/workbench ${workbenchPort}`, port: workbenchPort },
  ],
});
