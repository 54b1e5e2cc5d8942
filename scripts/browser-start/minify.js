// A browser compiles a function in brackets while the script is still on its way, and any other one
// only when it is called. So the modules that the first screen runs stand in brackets. Which they are
// tells `npm run bench -- --learn`.
const { readFileSync } = require('node:fs');
const { join } = require('node:path');
const minify = require('metro-minify-terser');

const startModules = new Set(readFileSync(join(__dirname, 'modules.txt'), 'utf8').split('\n'));
const isLearning = Boolean(process.env.LEARN_START);

module.exports = async options => {
  const { config } = options;
  const path = options.filename.replaceAll('\\', '/');
  const minified = await minify({
    ...options,
    config: {
      ...config,
      output: { ...config.output, wrap_func_args: startModules.has(path) },
    },
  });
  return isLearning ? { ...minified, code: noteRun(minified.code, path) } : minified;
};

/** Lets a module name itself when it runs. */
const noteRun = (code, path) =>
  code.replace(
    /^__d\(\(?function\(.*?\)\{(['"]use strict['"];)?/,
    beginning => `${beginning}(globalThis.ranModules??=[]).push(${JSON.stringify(path)});`,
  );
