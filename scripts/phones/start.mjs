// Runs the phones' real scripts on a pretend phone: the first screens, the sign-in, a ride and its
// return, the scan of another unit. Finds what no unit test with mocked libraries and no browser
// sees: a script that fails as it loads, a native module called by a wrong name, an engine feature
// that phones lack. Needs the plain scripts that `.ci/run` exports.
import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import vm from 'node:vm';

import { tsImport } from 'tsx/esm/api';

import { storedRider } from '../bench/storedRider.mjs';
import { readExpoModules } from './expoModules.mjs';

const { Platform } = await tsImport('../../sandbox/platform.ts', import.meta.url);
const sandboxPort = Number(process.env.EXPO_PUBLIC_SANDBOX_PORT ?? 4600);
const here = dirname(fileURLToPath(import.meta.url));
const rider = await storedRider(({ firstName }) => firstName === 'Jonah');
const { userToken, ...record } = JSON.parse(rider);
/**
 * What is pressed, typed or held up to the camera, and what then shows.
 * @type {{ store?: object, secrets?: object, hasServer?: boolean, steps: [string, RegExp][] }[]}
 */
const starts = [
  { steps: [['', /Insert phone number/]] },
  {
    // No server answers: the first screens must stand all the same. An earlier version stored this.
    store: { user: rider },
    steps: [
      ['', /Home/],
      ['Map', /RNMapsMapView/],
      ['Account', /\(802\) 555-0104/],
      ['Scan', /ViewManagerAdapter_ExpoCamera/],
    ],
  },
  {
    hasServer: true,
    steps: [
      ['', /Insert phone number/],
      ['Phone number', /802 555 0104/],
      ['Continue with SMS', /Please enter the SMS code/],
      ['SMS code', /Omni Obl2 136/],
      ['Kingmeter Bike 135', /Rental Agreements/],
      ['End Rental', /Location confirmed/],
      ['Secure the cable around the rack and lock.', /Camera/],
      ['Camera', /Take photo/],
      ['Take photo', /Safe to go/],
      ['Safe to go', /Confirm, End/],
      ['Confirm, End', /Thank You!/],
    ],
  },
  {
    store: { user: JSON.stringify(record) },
    secrets: { userToken },
    hasServer: true,
    steps: [
      ['', /Omni Obl2 136/],
      ['Omni Obl2 136', /Rental Agreements/],
      // As far as it gets without the native part that talks to locks.
      ['Unlock', /Failed to unlock lock/],
      ['Back', /Home/],
      ['Kayak 132', /Watch tutorial here/],
      ['Unlock', /Hardware unlocked/],
      ['End Rental', /No Damage/],
      ['No Damage', /Take photo/],
      ['Take photo', /Retake/],
      ['Confirm', /All Items Returned/],
      ['All Items Returned', /Door is Locked/],
      ['Door is Locked', /Take photo/],
      ['Take photo', /Safe to go/],
      ['Safe to go', /Confirm, End/],
      ['Confirm, End', /Thank You!/],
      ['4 / 5', /Living \(30\)/],
      ['Scan', /ViewManagerAdapter_ExpoCamera/],
      ['QR: kayak', /Kayak number 101/],
    ],
  },
];
const riderPhone = record.phone;
const SMS_FIELD = 'Please enter the SMS code we sent you.';
const print = console.warn;
let passed = 0;
let failed = 0;

for (const os of ['android', 'ios']) {
  const expoModules = readExpoModules(os);
  for (const { store = {}, secrets = {}, hasServer, steps } of starts) {
    const answer = hasServer && createServer();
    const kept = { store: { ...store }, secrets: { ...secrets } };
    const phone = await startApp({ os, expoModules, ...kept, answer, print });
    for (const [action, expected] of steps) {
      try {
        if (action.startsWith('QR: ')) phone.holdUp(action.slice(4));
        else if (action === 'Phone number') phone.type('Insert phone number', riderPhone);
        else if (action === 'SMS code') phone.type(SMS_FIELD, await readCode(answer));
        else if (action) phone.press(action);
        await phone.wait(3_000);
        if (phone.faults.length) throw new Error(phone.faults.join('\n'));
        if (kept.store.user?.includes(userToken)) throw new Error('The token lies in the open');
        if (!expected.test(phone.read())) throw new Error(`It shows:\n${phone.read()}`);
        passed++;
      } catch (error) {
        failed++;
        console.error(`${os}: ${action || 'the start'} shows ${expected}\n${error.message}\n`);
        // The steps that follow need this one.
        break;
      }
    }
  }
}
console.log(`${passed} passed, ${failed} failed`);
process.exit(failed ? 1 : 0);

/** The sandbox as the app's own server, in a world that no other start has seen. */
function createServer() {
  const hosts = ['API', 'A', 'B'];
  const addresses = hosts.map((_, index) => `http://localhost:${sandboxPort + index}`);
  const platform = new Platform(Object.fromEntries(hosts.map((host, i) => [host, addresses[i]])));
  return async (address, options) => {
    if (/^file:.*\.jpg$/.test(address)) return { status: 200, content: new Uint8Array(8) };
    const host = hosts[addresses.indexOf(new URL(address).origin)];
    const response = await platform.answer(host, new Request(address, options));
    return { status: response.status, content: new Uint8Array(await response.arrayBuffer()) };
  };
}

/** The code that the sandbox sent to the rider. */
async function readCode(answer) {
  const { content } = await answer(`http://localhost:${sandboxPort}/control/codes`);
  return JSON.parse(new TextDecoder().decode(content))[riderPhone];
}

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
