// Checks for what `npm start` and `npm test` need, and installs what is missing. This file imports
// no package, because it runs before any is installed.
import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { connect } from 'node:net';

/**
 * Ends the program with a line that tells the developer what to do.
 * @returns {never}
 */
export function exitWithAdvice(advice) {
  console.error(`\n${advice}\n`);
  process.exit(1);
}

/** The oldest minor version of each older Node that the tools work with. */
const minMinorVersions = { 20: 19, 22: 13, 24: 3 };

export function requireNode() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (!(major > 24 || minor >= minMinorVersions[major])) {
    exitWithAdvice(
      `Node ${process.versions.node} will not do: install the latest one from nodejs.org.`,
    );
  }
  // A NODE_ENV of the shell, such as "production", would make the unit tests fail.
  delete process.env.NODE_ENV;
}

/** Installs the packages, unless this package-lock.json is installed already on this platform. */
export function requirePackages() {
  const installedFile = 'node_modules/.installed';
  const lockHash = createHash('sha256').update(readFileSync('package-lock.json')).digest('hex');
  const wanted = [lockHash, process.platform, process.arch].join(' ');
  if (existsSync(installedFile) && readFileSync(installedFile, 'utf8') === wanted) return;

  console.log('Installing packages (about a minute) …');
  const { status } = spawnSync('npm', ['ci', '--include=dev', '--no-audit', '--no-fund'], {
    stdio: ['ignore', 'ignore', 'inherit'],
    shell: process.platform === 'win32',
  });
  if (status !== 0)
    exitWithAdvice('The packages could not be installed: check the network and try again.');
  writeFileSync(installedFile, wanted);
}

export async function requireFreePorts(...ports) {
  // In parallel, because on Windows it takes two seconds to find a port free.
  const taken = await Promise.all(ports.map(isTaken));
  if (!taken.includes(true)) return;
  exitWithAdvice(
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
  const found = process.env.CHROMIUM_PATH ?? findBrowser();
  if (found) return found;

  console.log('Installing a browser for the tests …');
  const isDebianRoot = process.getuid?.() === 0 && existsSync('/etc/debian_version');
  if (isDebianRoot) {
    spawnSync('apt-get', ['update'], { stdio: 'ignore' });
    spawnSync('apt-get', ['install', '-y', browserNames[0]], { stdio: 'ignore' });
  }
  return (
    findBrowser() ??
    downloadBrowser(isDebianRoot) ??
    exitWithAdvice('No browser for the tests: install Chromium, or name one in CHROMIUM_PATH.')
  );
}

function downloadBrowser(isDebianRoot) {
  // Elsewhere Playwright would fail to install the system libraries, and then download no browser.
  const libraries = isDebianRoot ? ['--with-deps'] : [];
  // "--no-shell", because Playwright has no function for the path of its smaller headless shell.
  spawnSync('npx', ['playwright', 'install', '--no-shell', ...libraries, 'chromium'], {
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  return findBrowser();
}

function findBrowser() {
  for (const name of browserNames) {
    const path = spawnSync('which', [name], { encoding: 'utf8' }).stdout?.trim();
    // Playwright cannot control Ubuntu's own Chromium, which is a snap.
    if (path && !path.startsWith('/snap/')) return path;
  }
  const fromPlaywright = spawnSync(
    process.execPath,
    ['-e', "console.log(require('@playwright/test').chromium.executablePath())"],
    { encoding: 'utf8' },
  ).stdout?.trim();
  return fromPlaywright && existsSync(fromPlaywright) ? fromPlaywright : undefined;
}
