// Fails when an app bundle for phones contains a file that only the browser or the sandbox needs:
// `node scripts/check-bundles.mjs dist/android dist/ios`. The bundles need source maps.
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const notForPhones =
  /^(?!.*node_modules).*(\.web\.\w+$|\/simulated\w+\.)|^\/sandbox\/|node_modules\/(react-dom|react-native-web|barcode-detector|zxing-wasm)\//;

for (const folder of process.argv.slice(2)) {
  const maps = readdirSync(folder, { recursive: true }).filter(file => file.endsWith('.map'));
  if (maps.length === 0) throw new Error(`${folder} holds no source map`);

  const sources = maps.flatMap(map => JSON.parse(readFileSync(join(folder, map), 'utf8')).sources);
  const found = sources.filter(source => notForPhones.test(source));
  if (found.length > 0) {
    console.error(`${folder} must not hold:\n${found.join('\n')}`);
    process.exit(1);
  }
  console.log(`${folder}: ${sources.length} files, none of the browser's or the sandbox's.`);
}
