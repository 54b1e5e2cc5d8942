// Runs the phones' real scripts on a pretend phone and opens the first screens. Finds what no unit
// test with mocked libraries and no browser sees: a script that fails as it loads, a native module
// called by a wrong name, an engine feature that phones lack. Needs the plain scripts that
// `.ci/run` exports.
import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import vm from 'node:vm';

import { readExpoModules } from './expoModules.mjs';

const here = dirname(fileURLToPath(import.meta.url));
const rider = { userToken: 'T', phone: '8025550104', metadata: { firstName: 'Jonah' } };
const signedOut = [['', /Insert phone number/]];
const signedIn = [
  ['', /Home/],
  ['Map', /RNMapsMapView/],
  ['Account', /\(802\) 555-0104/],
  ['Scan', /ViewManagerAdapter_ExpoCamera/],
];
let passed = 0;
let failed = 0;

for (const os of ['android', 'ios']) {
  const expoModules = readExpoModules(os);
  for (const [store, steps] of [
    [{}, signedOut],
    [{ user: JSON.stringify(rider) }, signedIn],
  ]) {
    const phone = await startApp({ os, expoModules, store, print: console.warn });
    for (const [button, expected] of steps) {
      const step = `${os}: ${button || 'the start'} shows ${expected}`;
      try {
        if (button) phone.press(button);
        await phone.wait(3_000);
        if (!expected.test(phone.read())) throw new Error(`It shows:\n${phone.read()}`);
        if (phone.faults.length) throw new Error(phone.faults.splice(0).join('\n'));
        passed++;
      } catch (error) {
        failed++;
        console.error(`${step}\n${error.message}\n`);
      }
    }
  }
}
console.log(`${passed} passed, ${failed} failed`);
process.exit(failed ? 1 : 0);

async function startApp(phone) {
  const { TextEncoder, btoa, atob } = globalThis;
  const world = vm.createContext({
    phone,
    TextEncoder,
    btoa,
    atob,
    setTimeout: (run, ms) => setTimeout(() => run(), ms),
  });
  process.removeAllListeners('unhandledRejection');
  process.on('unhandledRejection', error =>
    phone.faults.push(`a promise: ${error?.stack ?? error}`),
  );
  // The phones' engine has promises of its own, and only a part of Intl.
  const engine = `HermesInternal = { hasPromise: () => true };
    for (const name of Object.getOwnPropertyNames(Intl))
      if (!/^(Collator|DateTimeFormat|NumberFormat|getCanonicalLocales)$/.test(name)) delete Intl[name];`;
  vm.runInContext(engine, world);

  const folder = join('dist', phone.os, '_expo/static/js', phone.os);
  const bundle = readdirSync(folder).find(name => name.endsWith('.js'));
  for (const file of [join(here, 'pretendPhone.js'), join(folder, bundle)]) {
    vm.runInContext(readFileSync(file, 'utf8'), world, { filename: file });
  }
  vm.runInContext(
    `RN$AppRegistry.runApplication('main', { rootTag: 1, initialProps: {} }, 1)`,
    world,
  );
  return phone;
}
