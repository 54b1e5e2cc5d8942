// `npm start`: the sandbox platform and the app in the browser.
import { spawn } from 'node:child_process';

import { exitWithAdvice, requireFreePorts, requireNode, requirePackages } from './requirements.mjs';

const sandboxPort = Number(process.env.EXPO_PUBLIC_SANDBOX_PORT ?? 4600);
const appPort = Number(process.env.PORT ?? 8081);
const appUrl = `http://localhost:${appPort}`;

requireNode();
requirePackages();
await requireFreePorts(appPort, sandboxPort, sandboxPort + 1, sandboxPort + 2);

const programs = [];
let isStopping = false;
function stopAll(code = 0) {
  isStopping = true;
  for (const program of programs) program.kill();
  process.exit(code);
}
process.on('SIGINT', () => stopAll()).on('SIGTERM', () => stopAll());

function run(name, args, environment) {
  const program = spawn(process.execPath, args, {
    stdio: ['ignore', 'ignore', 'inherit'],
    env: { ...process.env, ...environment },
  });
  program.on('exit', code => {
    if (isStopping) return;
    console.error(`\n${name} ended with code ${code}.\n`);
    stopAll(1);
  });
  programs.push(program);
}

// "--watch" restarts the sandbox, with its initial data, when one of its files changes.
run('The sandbox platform', ['--watch', '--import', 'tsx', 'sandbox/server.ts'], {
  SANDBOX_PORT: String(sandboxPort),
  SANDBOX_APP_URL: appUrl,
});
run('The app', ['node_modules/expo/bin/cli', 'start', '--localhost', '--port', String(appPort)], {
  // Otherwise Expo tries to download React Native's desktop debugger at every start.
  EXPO_UNSTABLE_HEADLESS: '1',
  EXPO_NO_TELEMETRY: '1',
  // Ignores the .env file: it names an operator's servers, which are only for builds.
  EXPO_NO_DOTENV: '1',
  BROWSER: 'none',
});

console.log('Building the app (up to a minute the first time) …');
await waitForApp();
console.log(`
  The app       ${appUrl}
  The sandbox   http://localhost:${sandboxPort}   riders, SMS codes, QR codes

  To sign in, take a rider's phone number from the sandbox page; the SMS code appears there too.
  Press Ctrl+C to stop.
`);

/** Requests the page and its script, so that the build is done before anybody opens the app. */
async function waitForApp() {
  const deadline = Date.now() + 300_000;
  while (Date.now() < deadline) {
    try {
      const page = await (await fetch(appUrl)).text();
      const script = page.match(/<script src="([^"]+)"/)?.[1];
      if (script && (await fetch(new URL(script.replaceAll('&amp;', '&'), appUrl))).ok) return;
    } catch {
      // The server does not run yet.
    }
    await new Promise(resolve => setTimeout(resolve, 500));
  }
  exitWithAdvice('The app did not start within five minutes: see the messages above.');
}
