// Compiles the exported bundles with Hermes, as a release build does: Hermes supports less syntax
// than Node, so this finds code that would not run on phones.
import { execFile } from 'node:child_process';
import { readdirSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { promisify } from 'node:util';

const compilers = { linux: 'linux64-bin', darwin: 'osx-bin', win32: 'win64-bin' };
const packageFile = createRequire(import.meta.url).resolve('hermes-compiler/package.json');
const compiler = join(dirname(packageFile), 'hermesc', compilers[process.platform], 'hermesc');

const bundles = ['android', 'ios'].flatMap(os => {
  const folder = join('dist', os, '_expo/static/js', os);
  const names = readdirSync(folder).filter(name => name.endsWith('.js'));
  return names.map(name => join(folder, name));
});
const flags = ['-w', '-O', '-emit-binary', '-out'];
// The result is not written to /dev/null: as root, the compiler would replace that device by a
// file.
const compile = bundle => promisify(execFile)(compiler, [...flags, `${bundle}.hbc`, bundle]);
await Promise.all(bundles.map(compile));
console.log(`Hermes compiles ${bundles.length} bundles`);
