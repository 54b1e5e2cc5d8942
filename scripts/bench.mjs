// `npm run bench`: what the app costs at the start, beside an empty app of the same framework
// (ratios, because seconds depend on the machine), and how smoothly a full map moves.
import { spawn, spawnSync } from 'node:child_process';
import { resolve } from 'node:path';

import { requireBrowser, requireNode, requirePackages } from './machine.mjs';
import { serve } from './serve.mjs';

requireNode();
requirePackages();
const executablePath = requireBrowser();
const { chromium } = await import('@playwright/test');
const { measureMap } = await import('./bench/map.mjs');
const { storedRider } = await import('./bench/storedRider.mjs');

const ROUNDS = 15;
const SLOWDOWN = 4;
const sandboxPort = Number(process.env.EXPO_PUBLIC_SANDBOX_PORT ?? 4800);
const app = sandboxPort + 10;
const empty = sandboxPort + 11;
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
const servers = [await serve('dist/bench/app', app), await serve('dist/bench/empty', empty)];
const sandbox = spawn(process.execPath, ['--import', 'tsx', 'sandbox/server.ts'], {
  env: environment,
  stdio: 'ignore',
});
const browser = await chromium.launch({
  executablePath,
  // Otherwise the first caught exception makes the browser read the whole script again, only
  // because Playwright watches: a tenth of a second that no visitor waits for.
  args: ['--js-flags=--no-enable-lazy-source-positions'],
});

const hasText = () => document.body?.innerText.trim() && performance.now();

/** The running rental's card lies under a finger. */
function hasCard() {
  const card = document.querySelector('[aria-label^="City Bike"]');
  const { x = 0, y = 0, width = 0, height = 0 } = card?.getBoundingClientRect() ?? {};
  const touched = card && document.elementFromPoint(x + width / 4, y + height / 2);
  return touched && card.contains(touched) && performance.now();
}

// He is on his way with one bike.
const theo = await storedRider(({ firstName }) => firstName === 'Theo');

/** With nothing cached, and nobody signed in unless a rider is given. */
async function visit(port, { rider, isUsable = hasText } = {}) {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  if (rider) await page.addInitScript(user => localStorage.setItem('user', user), rider);
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  await page.goto(`http://localhost:${port}/`, { waitUntil: 'commit' });
  const usable = await page.waitForFunction(isUsable, undefined, { polling: 'raf' });
  const milliseconds = await usable.jsonValue();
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

const visits = { app: [], home: [], empty: [] };
for (let round = 0; round < ROUNDS; round++) {
  visits.app.push(await visit(app));
  visits.home.push(await visit(app, { rider: theo, isUsable: hasCard }));
  visits.empty.push(await visit(empty));
}

const inMs = value => `${Math.round(value)} ms`;
const inMB = value => `${(value / 1024 / 1024).toFixed(1)} MB`;
const rows = [
  ['sign-up can be used', 'app', 'milliseconds', inMs],
  ['ride can be opened', 'home', 'milliseconds', inMs],
  ['script', 'app', 'scriptBytes', value => `${Math.round(value / 1024)} KB`],
  ['memory', 'app', 'memoryBytes', inMB],
  ['memory, signed in', 'home', 'memoryBytes', inMB],
];
console.log(`\n${''.padEnd(22)}${'app'.padStart(10)}${'empty'.padStart(10)}${'ratio'.padStart(8)}`);
for (const [name, visited, key, format] of rows) {
  const ours = median(visits[visited].map(visit => visit[key]));
  const least = median(visits.empty.map(visit => visit[key]));
  const ratio = (ours / least).toFixed(2);
  console.log(
    `${name.padEnd(22)}${format(ours).padStart(10)}${format(least).padStart(10)}${ratio.padStart(8)}`,
  );
}

const { longestMs, lost, total } = await measureMap(browser, `http://localhost:${app}`, SLOWDOWN);
console.log(`
A map of 500 stations and 5,000 free units, panned and zoomed:
longest stall ${Math.round(longestMs)} ms, ${lost} of ${total} frames lost`);

await browser.close();
sandbox.kill();
for (const server of servers) server.close();
