// Fails if two libraries declare a file provider with the same authority: Android accepts only the
// first, so the other library could not share files. Runs in the project after `expo prebuild`.
import { execFileSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const args = ['expo-modules-autolinking', 'react-native-config', '--json', '--platform', 'android'];
const linked = execFileSync('node', ['-e', "require('expo/bin/autolinking')", ...args], {
  encoding: 'utf8',
});
const appManifest = readFileSync('android/app/src/main/AndroidManifest.xml', 'utf8');
const librariesByAuthority = {};

for (const [library, { platforms }] of Object.entries(JSON.parse(linked).dependencies)) {
  const file = join(platforms.android?.sourceDir ?? '', 'src/main/AndroidManifest.xml');
  if (!existsSync(file)) continue;
  for (const [provider] of readFileSync(file, 'utf8').matchAll(/<provider[\s\S]*?>/g)) {
    const [, name] = /android:name="[\w.]*?(\w+)"/.exec(provider);
    const [, authority] = /android:authorities="([^"]+)"/.exec(provider);
    // The app's own manifest changes or removes this provider.
    if (appManifest.includes(name)) continue;
    (librariesByAuthority[authority] ??= []).push(`${library} (${name})`);
  }
}
const conflicts = Object.entries(librariesByAuthority).filter(
  ([, libraries]) => libraries.length > 1,
);
for (const [authority, libraries] of conflicts) {
  console.error(`${authority}: ${libraries.join(', ')}`);
}
process.exit(conflicts.length ? 1 : 0);
