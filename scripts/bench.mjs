// `npm run bench`: compares the app's start with that of an empty Expo app, because times alone
// depend on the machine, and measures how smoothly a map with many units moves.
import { spawn, spawnSync } from 'node:child_process';
import { resolve } from 'node:path';

import { requireBrowser, requireNode, requirePackages } from './requirements.mjs';
import { serve } from './serve.mjs';

requireNode();
requirePackages();
const executablePath = requireBrowser();
const { chromium } = await import('@playwright/test');
const { measureMap } = await import('./bench/measureMap.mjs');
const { createStoredUser } = await import('./bench/createStoredUser.mjs');

const ROUNDS = 15;
const CPU_SLOWDOWN = 4;
const sandboxPort = Number(process.env.EXPO_PUBLIC_SANDBOX_PORT ?? 4800);
const appPort = sandboxPort + 10;
const emptyAppPort = sandboxPort + 11;
const environment = {
  ...process.env,
  EXPO_PUBLIC_SANDBOX_PORT: String(sandboxPort),
  SANDBOX_PORT: String(sandboxPort),
  EXPO_NO_TELEMETRY: '1',
  EXPO_NO_DOTENV: '1',
};

function build(project, folder) {
  console.log(`Building ${folder} …`);
  const command = `--no-install expo export --platform web --output-dir ${resolve(folder)}`;
  const { status, stderr } = spawnSync('npx', command.split(' '), {
    cwd: project,
    encoding: 'utf8',
    env: environment,
  });
  if (status !== 0) throw new Error(stderr);
}

build('.', 'dist/bench/app');
build('scripts/bench/empty-app', 'dist/bench/empty');
const servers = [
  await serve('dist/bench/app', appPort),
  await serve('dist/bench/empty', emptyAppPort),
];
const sandbox = spawn(process.execPath, ['--import', 'tsx', 'sandbox/server.ts'], {
  env: environment,
  stdio: 'ignore',
});
const browser = await chromium.launch({
  executablePath,
  // While Playwright is connected, the first caught exception would make the browser parse the
  // whole script again. That takes a tenth of a second, and no real visitor waits for it.
  args: ['--js-flags=--no-enable-lazy-source-positions'],
});

/** Returns how long the page took to show any text, once it does. */
const getTimeOfText = () => document.body?.innerText.trim() && performance.now();

/** Returns how long it took until the card of the running rental can be pressed, once it can. */
function getTimeOfRentalCard() {
  const card = document.querySelector('[aria-label^="City Bike"]');
  const { x = 0, y = 0, width = 0, height = 0 } = card?.getBoundingClientRect() ?? {};
  const touched = card && document.elementFromPoint(x + width / 4, y + height / 2);
  return touched && card.contains(touched) && performance.now();
}

// Theo has one running rental, of a bike.
const theo = await createStoredUser(({ firstName }) => firstName === 'Theo');

/** Measures the start of the app with an empty cache, signed in if there is a `storedUser`. */
async function measureStart(port, { storedUser, getUsableTime = getTimeOfText } = {}) {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  if (storedUser) await page.addInitScript(user => localStorage.setItem('user', user), storedUser);
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: CPU_SLOWDOWN });
  await page.goto(`http://localhost:${port}/`, { waitUntil: 'commit' });
  const usableTime = await page.waitForFunction(getUsableTime, undefined, { polling: 'raf' });
  const milliseconds = await usableTime.jsonValue();
  await page.waitForLoadState('networkidle');
  const scriptBytes = await page.evaluate(() =>
    performance
      .getEntriesByType('resource')
      .filter(({ initiatorType, name }) => initiatorType === 'script' || name.endsWith('.js'))
      .reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0),
  );
  await devTools.send('HeapProfiler.collectGarbage');
  const { usedSize } = await devTools.send('Runtime.getHeapUsage');
  await page.close();
  return { milliseconds, scriptBytes, memoryBytes: usedSize };
}

const median = numbers => numbers.toSorted((a, b) => a - b)[Math.floor(numbers.length / 2)];

const starts = { signedOut: [], signedIn: [], emptyApp: [] };
for (let round = 0; round < ROUNDS; round++) {
  starts.signedOut.push(await measureStart(appPort));
  starts.signedIn.push(
    await measureStart(appPort, { storedUser: theo, getUsableTime: getTimeOfRentalCard }),
  );
  starts.emptyApp.push(await measureStart(emptyAppPort));
}

const inMs = value => `${Math.round(value)} ms`;
const inMB = value => `${(value / 1024 / 1024).toFixed(1)} MB`;
const rows = [
  ['sign-up can be used', 'signedOut', 'milliseconds', inMs],
  ['ride can be opened', 'signedIn', 'milliseconds', inMs],
  ['script', 'signedOut', 'scriptBytes', value => `${Math.round(value / 1024)} KB`],
  ['memory', 'signedOut', 'memoryBytes', inMB],
  ['memory, signed in', 'signedIn', 'memoryBytes', inMB],
];
console.log(`\n${''.padEnd(22)}${'app'.padStart(10)}${'empty'.padStart(10)}${'ratio'.padStart(8)}`);
for (const [name, kindOfStart, measure, format] of rows) {
  const app = median(starts[kindOfStart].map(start => start[measure]));
  const emptyApp = median(starts.emptyApp.map(start => start[measure]));
  const ratio = (app / emptyApp).toFixed(2);
  console.log(
    `${name.padEnd(22)}${format(app).padStart(10)}${format(emptyApp).padStart(10)}${ratio.padStart(8)}`,
  );
}

const appUrl = `http://localhost:${appPort}`;
const { longestMs, lost, total } = await measureMap(browser, appUrl, CPU_SLOWDOWN);
console.log(`
A map of 500 stations and 5,000 free units, panned and zoomed:
longest stall ${Math.round(longestMs)} ms, ${lost} of ${total} frames lost`);

await browser.close();
sandbox.kill();
for (const server of servers) server.close();
