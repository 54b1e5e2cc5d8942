import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { arrayBuffer } from 'node:stream/consumers';

import type { HostName } from './control.types';
import { Platform } from './platform';

const hosts: HostName[] = ['API', 'A', 'B'];

/** Starts the three hosts on this port and the next two. With port 0, each gets any free port. */
export async function startSandbox({ port = 4600 } = {}) {
  const origins = { API: '', A: '', B: '' };
  const platform = new Platform(origins);
  const servers: Server[] = [];

  async function close() {
    await Promise.all(
      servers.map(server => {
        server.closeAllConnections();
        return new Promise(resolve => server.close(resolve));
      }),
    );
  }

  for (const [index, host] of hosts.entries()) {
    const server = createServer((incoming, outgoing) => {
      void respond(incoming, outgoing, request => platform.answer(host, request));
    });
    servers.push(server);
    try {
      origins[host] = await listen(server, port && port + index);
    } catch (error) {
      await close();
      throw error;
    }
  }
  return { origins, close };
}

/** Listens for requests of this machine only, because the control API needs no sign-in. */
function listen(server: Server, port: number) {
  return new Promise<string>((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, '127.0.0.1', () => {
      resolve(`http://localhost:${(server.address() as AddressInfo).port}`);
    });
  });
}

async function respond(
  incoming: IncomingMessage,
  outgoing: ServerResponse,
  answer: (request: Request) => Promise<Response>,
) {
  try {
    const { method = 'GET', url = '/', headers } = incoming;
    const hasBody = method !== 'GET' && method !== 'HEAD';
    const request = new Request(new URL(url, `http://${headers.host}`), {
      method,
      headers: headers as Record<string, string>,
      body: hasBody ? await arrayBuffer(incoming) : undefined,
    });
    const response = await answer(request);
    outgoing.statusCode = response.status;
    outgoing.setHeaders(response.headers);
    outgoing.end(Buffer.from(await response.arrayBuffer()));
  } catch (error) {
    console.error('The sandbox could not answer:', error);
    outgoing.writeHead(500).end('The sandbox could not answer');
  }
}

async function main() {
  const port = Number(process.env.SANDBOX_PORT ?? 4600);
  try {
    const { origins } = await startSandbox({ port });
    console.log(`The sandbox is at ${origins.API}: riders, their SMS codes and all QR codes.`);
  } catch (error) {
    const { code, port: taken } = error as NodeJS.ErrnoException & { port?: number };
    if (code !== 'EADDRINUSE') throw error;
    console.error(
      `Port ${taken} is taken. Stop the program that uses it, or set SANDBOX_PORT to another port.`,
    );
    process.exit(1);
  }
}

if (require.main === module) void main();
