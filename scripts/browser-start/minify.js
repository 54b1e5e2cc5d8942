// A browser compiles a function in brackets while the script is still on its way, and any other one
// only when it is called. So what the first screen runs stands in brackets: the modules named in
// modules.txt and what they export. `npm run bench -- --learn` writes that list.
const { readFileSync } = require('node:fs');
const { join } = require('node:path');
const minify = require('metro-minify-terser');
const terser = require('terser');

const startModules = new Set(readFileSync(join(__dirname, 'modules.txt'), 'utf8').split('\n'));
const isLearning = Boolean(process.env.LEARN_START);

module.exports = async options => {
  const minified = await minify(options);
  const path = options.filename.replaceAll('\\', '/');
  if (isLearning) return { ...minified, code: noteRun(minified.code, path) };
  return startModules.has(path) ? putInBrackets(minified, options.config) : minified;
};

/** Lets a module name itself when it runs. */
const noteRun = (code, path) =>
  code.replace(
    /^__d\(function\(.*?\)\{(['"]use strict['"];)?/,
    beginning => `${beginning}(globalThis.ranModules??=[]).push(${JSON.stringify(path)});`,
  );

async function putInBrackets({ code, map }, { output }) {
  const asItIs = { compress: false, mangle: false };
  const { ast } = await terser.minify(code, { ...asItIs, output: { ast: true, code: false } });
  ast.walk({
    _visit(node, visitChildren) {
      const isExport = node.TYPE === 'Assign' && node.left.TYPE === 'Dot';
      if (isExport && node.right.TYPE === 'Function') node.right.needs_parens = () => true;
      visitChildren?.call(node);
    },
  });
  const bracketed = await terser.minify(ast, {
    ...asItIs,
    output: { ...output, wrap_func_args: true },
    sourceMap: map && { content: map },
  });
  return {
    code: bracketed.code,
    map: map && { ...JSON.parse(bracketed.map), sources: map.sources },
  };
}
