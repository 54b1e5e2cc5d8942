// Android gives an address for shared files to the first library that claims it; the others' files
// then cannot be shared. Runs in the project after `expo prebuild`.
import { execFileSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const find = ['expo-modules-autolinking', 'react-native-config', '--json', '--platform', 'android'];
const linked = execFileSync('node', ['-e', "require('expo/bin/autolinking')", ...find], {
  encoding: 'utf8',
});
const own = readFileSync('android/app/src/main/AndroidManifest.xml', 'utf8');
const claims = {};

for (const [library, { platforms }] of Object.entries(JSON.parse(linked).dependencies)) {
  const file = join(platforms.android?.sourceDir ?? '', 'src/main/AndroidManifest.xml');
  if (!existsSync(file)) continue;
  for (const [provider] of readFileSync(file, 'utf8').matchAll(/<provider[\s\S]*?>/g)) {
    const [, name] = /android:name="[\w.]*?(\w+)"/.exec(provider);
    const [, authority] = /android:authorities="([^"]+)"/.exec(provider);
    // What the app's own manifest changes or removes is settled.
    if (!own.includes(name)) (claims[authority] ??= []).push(`${library} (${name})`);
  }
}
const shared = Object.entries(claims).filter(([, libraries]) => libraries.length > 1);
for (const [authority, libraries] of shared) console.error(`${authority}: ${libraries.join(', ')}`);
process.exit(shared.length ? 1 : 0);
