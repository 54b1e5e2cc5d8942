// Compiles the exported scripts as a release build does: the phones' engine reads less than Node.
import { execFile } from 'node:child_process';
import { readdirSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { promisify } from 'node:util';

const compilers = { linux: 'linux64-bin', darwin: 'osx-bin', win32: 'win64-bin' };
const packageFile = createRequire(import.meta.url).resolve('hermes-compiler/package.json');
const compiler = join(dirname(packageFile), 'hermesc', compilers[process.platform], 'hermesc');

const scripts = ['android', 'ios'].flatMap(os => {
  const folder = join('dist', os, '_expo/static/js', os);
  const names = readdirSync(folder).filter(name => name.endsWith('.js'));
  return names.map(name => join(folder, name));
});
const flags = ['-w', '-O', '-emit-binary', '-out'];
// Beside each script. The null device would not do: as root, the compiler puts a file in its place.
const compile = script => promisify(execFile)(compiler, [...flags, `${script}.hbc`, script]);
await Promise.all(scripts.map(compile));
console.log(`The phones' engine takes ${scripts.length} scripts`);
