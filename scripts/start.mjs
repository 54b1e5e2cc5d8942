// `npm start`: the sandbox platform and the app in the browser.
import { spawn } from 'node:child_process';

import { giveUp, requireFreePorts, requireNode, requirePackages } from './machine.mjs';

const sandboxPort = Number(process.env.EXPO_PUBLIC_SANDBOX_PORT ?? 4600);
const appPort = Number(process.env.PORT ?? 8081);
const app = `http://localhost:${appPort}`;

requireNode();
requirePackages();
await requireFreePorts(appPort, sandboxPort, sandboxPort + 1, sandboxPort + 2);

const programs = [];
let stopping = false;
function stop(code = 0) {
  stopping = true;
  for (const program of programs) program.kill();
  process.exit(code);
}
process.on('SIGINT', () => stop()).on('SIGTERM', () => stop());

function run(name, args, environment) {
  const program = spawn(process.execPath, args, {
    stdio: ['ignore', 'ignore', 'inherit'],
    env: { ...process.env, ...environment },
  });
  program.on('exit', code => {
    if (stopping) return;
    console.error(`\n${name} ended with code ${code}.\n`);
    stop(1);
  });
  programs.push(program);
}

// It starts anew, with its first data, when one of its files changes.
run('The sandbox platform', ['--watch', '--import', 'tsx', 'sandbox/server.ts'], {
  SANDBOX_PORT: String(sandboxPort),
  SANDBOX_APP_URL: app,
});
run('The app', ['node_modules/expo/bin/cli', 'start', '--localhost', '--port', String(appPort)], {
  // Without this the command line tries to download a desktop debugger at every start.
  EXPO_UNSTABLE_HEADLESS: '1',
  EXPO_NO_TELEMETRY: '1',
  // An operator's servers, which stand there, are for builds.
  EXPO_NO_DOTENV: '1',
  BROWSER: 'none',
});

console.log('Building the app (up to a minute the first time) …');
await firstAnswer();
console.log(`
  The app       ${app}
  The sandbox   http://localhost:${sandboxPort}   riders, SMS codes, QR codes

  To sign in, take a rider's phone number from the sandbox page; the SMS code appears there too.
  Press Ctrl+C to stop.
`);

/** Waits for the page and its script, so that the first visitor does not wait for the build. */
async function firstAnswer() {
  const deadline = Date.now() + 300_000;
  while (Date.now() < deadline) {
    try {
      const page = await (await fetch(app)).text();
      const script = page.match(/<script src="([^"]+)"/)?.[1];
      if (script && (await fetch(new URL(script.replaceAll('&amp;', '&'), app))).ok) return;
    } catch {
      // Not up yet.
    }
    await new Promise(resolve => setTimeout(resolve, 500));
  }
  giveUp('The app did not start within five minutes: see the messages above.');
}
