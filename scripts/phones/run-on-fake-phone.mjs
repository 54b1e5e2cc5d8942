// Runs the app's real bundles for Android and iOS on a fake phone: sign-in, a ride, its return, a
// scan. Finds faults that neither unit tests with mocked libraries nor a browser show: a bundle
// that fails to load, a native module called by a wrong name, a JavaScript feature that phones
// lack. Needs the bundles that `.ci/run` exports.
import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import vm from 'node:vm';

import { tsImport } from 'tsx/esm/api';

import { createStoredUser } from '../bench/createStoredUser.mjs';
import { readExpoModules } from './expoModules.mjs';

const { Platform } = await tsImport('../../sandbox/platform.ts', import.meta.url);
const sandboxPort = Number(process.env.EXPO_PUBLIC_SANDBOX_PORT ?? 4600);
const here = dirname(fileURLToPath(import.meta.url));
const storedUser = await createStoredUser(({ firstName }) => firstName === 'Jonah');
const { userToken, ...userWithoutToken } = JSON.parse(storedUser);
const LAUNCH = 'the start';
/**
 * Each step is an action, mostly the button to press, and what the screen must show then.
 * @type {{ store?: object, secureStore?: object, hasServer?: boolean, steps: [string, RegExp][] }[]}
 */
const scenarios = [
  { steps: [[LAUNCH, /Insert phone number/]] },
  {
    // Without a server the first screens must show all the same. The user is stored as by an older
    // version.
    store: { user: storedUser },
    steps: [
      [LAUNCH, /Home/],
      ['Map', /RNMapsMapView/],
      ['Account', /\(802\) 555-0104/],
      ['Scan', /ViewManagerAdapter_ExpoCamera/],
    ],
  },
  {
    hasServer: true,
    steps: [
      [LAUNCH, /Insert phone number/],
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
    store: { user: JSON.stringify(userWithoutToken) },
    secureStore: { userToken },
    hasServer: true,
    steps: [
      [LAUNCH, /Omni Obl2 136/],
      ['Omni Obl2 136', /Rental Agreements/],
      // This project lacks the native module that talks to locks.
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
const riderPhone = userWithoutToken.phone;
const SMS_FIELD = 'Please enter the SMS code we sent you.';
const print = console.warn;
let passed = 0;
let failed = 0;

for (const os of ['android', 'ios']) {
  const expoModules = readExpoModules(os);
  for (const { store = {}, secureStore = {}, hasServer, steps } of scenarios) {
    const fetchFromServer = hasServer && createSandboxFetch();
    const storage = { store: { ...store }, secureStore: { ...secureStore } };
    const phone = await startApp({ os, expoModules, ...storage, fetchFromServer, print });
    for (const [action, expected] of steps) {
      try {
        if (action.startsWith('QR: ')) phone.scanQrCode(action.slice(4));
        else if (action === 'Phone number') phone.type('Insert phone number', riderPhone);
        else if (action === 'SMS code') phone.type(SMS_FIELD, await readSmsCode(fetchFromServer));
        else if (action !== LAUNCH) phone.press(action);
        await phone.wait(3_000);
        if (phone.errors.length) throw new Error(phone.errors.join('\n'));
        if (storage.store.user?.includes(userToken)) throw new Error('The token is not encrypted');
        if (!expected.test(phone.read())) throw new Error(`It shows:\n${phone.read()}`);
        passed++;
      } catch (error) {
        failed++;
        console.error(`${os}: ${action} shows ${expected}\n${error.message}\n`);
        // The next steps depend on this one.
        break;
      }
    }
  }
}
console.log(`${passed} passed, ${failed} failed`);
process.exit(failed ? 1 : 0);

/** Returns a `fetch` that is answered by a new sandbox, without any network. */
function createSandboxFetch() {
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

async function readSmsCode(fetchFromServer) {
  const { content } = await fetchFromServer(`http://localhost:${sandboxPort}/control/codes`);
  return JSON.parse(new TextDecoder().decode(content))[riderPhone];
}

async function startApp(phone) {
  const { TextEncoder, btoa, atob } = globalThis;
  const runtime = vm.createContext({
    phone,
    TextEncoder,
    btoa,
    atob,
    setTimeout: (run, ms) => setTimeout(() => run(), ms),
  });
  process.removeAllListeners('unhandledRejection');
  process.on('unhandledRejection', error =>
    phone.errors.push(`a promise: ${error?.stack ?? error}`),
  );
  // Like Hermes, the phones' JavaScript engine: it has promises of its own and only a part of Intl.
  const imitateHermes = `HermesInternal = { hasPromise: () => true };
    for (const name of Object.getOwnPropertyNames(Intl))
      if (!/^(Collator|DateTimeFormat|NumberFormat|getCanonicalLocales)$/.test(name)) delete Intl[name];`;
  vm.runInContext(imitateHermes, runtime);

  const folder = join('dist', phone.os, '_expo/static/js', phone.os);
  const bundle = readdirSync(folder).find(name => name.endsWith('.js'));
  for (const file of [join(here, 'fakePhone.js'), join(folder, bundle)]) {
    vm.runInContext(readFileSync(file, 'utf8'), runtime, { filename: file });
  }
  vm.runInContext(
    `RN$AppRegistry.runApplication('main', { rootTag: 1, initialProps: {} }, 1)`,
    runtime,
  );
  return phone;
}
