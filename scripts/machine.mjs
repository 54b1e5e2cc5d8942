// What `npm start` and `npm test` need of the machine. Plain Node: it runs before any package is
// installed, and installs what is missing.
import { execFileSync, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:net';

/**
 * Ends the program with one line that says what to do.
 * @returns {never}
 */
export function giveUp(advice) {
  console.error(`\n${advice}\n`);
  process.exit(1);
}

export function requireNode() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major < 20 || (major === 20 && minor < 19)) {
    giveUp(
      `Node ${process.versions.node} is too old: install Node 20.19 or newer from nodejs.org.`,
    );
  }
}

/** Installs the packages of package-lock.json unless that very list is installed already. */
export function requirePackages() {
  const stamp = 'node_modules/.installed';
  const wanted = createHash('sha256').update(readFileSync('package-lock.json')).digest('hex');
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === wanted) return;

  console.log('Installing packages (about a minute) …');
  const { status } = spawnSync('npm', ['ci', '--no-audit', '--no-fund'], {
    stdio: ['ignore', 'ignore', 'inherit'],
    shell: process.platform === 'win32',
  });
  if (status !== 0) giveUp('The packages could not be installed: check the network and try again.');
  writeFileSync(stamp, wanted);
}

export async function requireFreePorts(...ports) {
  for (const port of ports) {
    const free = await new Promise(resolve => {
      const server = createServer()
        .once('error', () => resolve(false))
        .once('listening', () => server.close(() => resolve(true)))
        .listen(port);
    });
    if (!free) {
      giveUp(
        `Port ${port} is taken: end the program that uses it (perhaps another run of this), or set PORT and EXPO_PUBLIC_SANDBOX_PORT to others.`,
      );
    }
  }
}

const browserNames = ['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome'];

/** The path of a Chromium for the browser tests: CHROMIUM_PATH, or one that is installed. */
export function requireBrowser() {
  const found = process.env.CHROMIUM_PATH ?? installedBrowser();
  if (found) return found;

  console.log('Installing a browser for the tests …');
  const isDebianRoot = process.getuid?.() === 0 && existsSync('/etc/debian_version');
  if (isDebianRoot) {
    spawnSync('apt-get', ['update'], { stdio: 'ignore' });
    spawnSync('apt-get', ['install', '-y', browserNames[0]], { stdio: 'ignore' });
  } else {
    spawnSync('npx', ['playwright', 'install', 'chromium-headless-shell'], {
      stdio: 'inherit',
      shell: process.platform === 'win32',
    });
  }
  return (
    installedBrowser() ??
    giveUp('No browser for the tests: install Chromium, or name one in CHROMIUM_PATH.')
  );
}

function installedBrowser() {
  for (const name of browserNames) {
    try {
      return execFileSync('which', [name], { encoding: 'utf8', stdio: 'pipe' }).trim();
    } catch {
      // Not installed under this name.
    }
  }
  const fromPlaywright = spawnSync(
    process.execPath,
    ['-e', "console.log(require('@playwright/test').chromium.executablePath())"],
    { encoding: 'utf8' },
  ).stdout?.trim();
  return fromPlaywright && existsSync(fromPlaywright) ? fromPlaywright : undefined;
}
