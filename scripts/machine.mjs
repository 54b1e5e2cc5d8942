// What `npm start` and `npm test` need of the machine. Plain Node: it runs before any package is
// installed, and installs what is missing.
import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { connect } from 'node:net';

/**
 * Ends the program with one line that says what to do.
 * @returns {never}
 */
export function giveUp(advice) {
  console.error(`\n${advice}\n`);
  process.exit(1);
}

/** The first release of each older Node that the tools work with. */
const firstReleases = { 20: 19, 22: 13, 24: 3 };

export function requireNode() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (!(major > 24 || minor >= firstReleases[major])) {
    giveUp(`Node ${process.versions.node} will not do: install the latest one from nodejs.org.`);
  }
  // Each tool sets its own. One from the shell would change what is installed, and what tests find.
  delete process.env.NODE_ENV;
}

/** Installs the packages of package-lock.json unless that very list is installed for this machine. */
export function requirePackages() {
  const stamp = 'node_modules/.installed';
  const list = createHash('sha256').update(readFileSync('package-lock.json')).digest('hex');
  const wanted = [list, process.platform, process.arch].join(' ');
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === wanted) return;

  console.log('Installing packages (about a minute) …');
  const { status } = spawnSync('npm', ['ci', '--include=dev', '--no-audit', '--no-fund'], {
    stdio: ['ignore', 'ignore', 'inherit'],
    shell: process.platform === 'win32',
  });
  if (status !== 0) giveUp('The packages could not be installed: check the network and try again.');
  writeFileSync(stamp, wanted);
}

export async function requireFreePorts(...ports) {
  // All at once: Windows takes two seconds to say that nobody answers.
  const taken = await Promise.all(ports.map(isTaken));
  if (!taken.includes(true)) return;
  giveUp(
    `Port ${ports[taken.indexOf(true)]} is taken: end the program that uses it (perhaps another run of this), or set PORT and EXPO_PUBLIC_SANDBOX_PORT to others.`,
  );
}

function isTaken(port) {
  return new Promise(resolve => {
    const connection = connect(port, 'localhost', () => {
      connection.destroy();
      resolve(true);
    }).once('error', () => resolve(false));
  });
}

const browserNames = ['chromium-headless-shell', 'google-chrome', 'chromium'];

/** The path of a Chromium for the browser tests: CHROMIUM_PATH, or one that is installed. */
export function requireBrowser() {
  const found = process.env.CHROMIUM_PATH ?? installedBrowser();
  if (found) return found;

  console.log('Installing a browser for the tests …');
  const isDebianRoot = process.getuid?.() === 0 && existsSync('/etc/debian_version');
  if (isDebianRoot) {
    spawnSync('apt-get', ['update'], { stdio: 'ignore' });
    spawnSync('apt-get', ['install', '-y', browserNames[0]], { stdio: 'ignore' });
  }
  return (
    installedBrowser() ??
    downloadedBrowser(isDebianRoot) ??
    giveUp('No browser for the tests: install Chromium, or name one in CHROMIUM_PATH.')
  );
}

function downloadedBrowser(isDebianRoot) {
  // Elsewhere it would fail to install them, and then download no browser.
  const libraries = isDebianRoot ? ['--with-deps'] : [];
  // The whole browser: Playwright does not tell where its smaller one is.
  spawnSync('npx', ['playwright', 'install', '--no-shell', ...libraries, 'chromium'], {
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  return installedBrowser();
}

function installedBrowser() {
  for (const name of browserNames) {
    const path = spawnSync('which', [name], { encoding: 'utf8' }).stdout?.trim();
    // Ubuntu's own Chromium, a snap, is none that the tests can steer.
    if (path && !path.startsWith('/snap/')) return path;
  }
  const fromPlaywright = spawnSync(
    process.execPath,
    ['-e', "console.log(require('@playwright/test').chromium.executablePath())"],
    { encoding: 'utf8' },
  ).stdout?.trim();
  return fromPlaywright && existsSync(fromPlaywright) ? fromPlaywright : undefined;
}
