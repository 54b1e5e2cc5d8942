// Serves an exported browser build as a single-page app: `node scripts/serve.mjs dist/web 4710`.
import { createReadStream, existsSync, statSync } from 'node:fs';
import { createServer } from 'node:http';
import { extname, join, normalize } from 'node:path';
import { pathToFileURL } from 'node:url';

const types = {
  '.css': 'text/css',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
};

export function serve(folder, port) {
  if (!existsSync(join(folder, 'index.html'))) throw new Error(`${folder} holds no browser build.`);
  const server = createServer((request, response) => {
    const { pathname } = new URL(request.url, 'http://localhost');
    const file = join(folder, normalize(decodeURIComponent(pathname)));
    const isFile = existsSync(file) && statSync(file).isFile();
    // A path without an extension is a route of the app. A missing script must not get its page.
    if (!isFile && extname(pathname)) return response.writeHead(404).end();

    const served = isFile ? file : join(folder, 'index.html');
    response.writeHead(200, {
      'content-type': types[extname(served)] ?? 'application/octet-stream',
    });
    createReadStream(served).pipe(response);
  });
  return new Promise((resolve, reject) => {
    server.once('error', reject).listen(port, () => resolve(server));
  });
}

if (import.meta.url === pathToFileURL(process.argv[1]).href) {
  await serve(process.argv[2], Number(process.argv[3]));
}
