import { redeemCaptchaToken } from './captcha';
import { type Context, FileAnswer, SandboxError } from './context';
import type { HostName, Origins, ReceivedRequest } from './control.types';
import { answerControlRequest } from './controlApi';
import { findEndpoint } from './endpoints';
import { findPage } from './pages';
import { answerProcedures } from './procedureRouter';
import { fileUrl, uploadUrl } from './storage';
import { type RunningWorld, Worlds } from './worlds';

const hostTitles: Record<HostName, string> = {
  API: 'the app backend',
  A: 'REST set A',
  B: 'REST set B',
};

/** The request headers of the app, of its crash reporter and of the tests. */
const allowedHeaders = `authorization, content-type, accept, accept-language, system, device-id,
  user-name, user-token, customerid, bugsnag-api-key, bugsnag-payload-version, bugsnag-sent-at,
  bugsnag-integrity, sandbox-world`.replace(/\s+/g, ' ');

/** Answers the requests to all three hosts. */
export class Platform {
  private readonly worlds = new Worlds();
  private readonly origins: Origins;

  constructor(origins: Origins) {
    this.origins = origins;
  }

  async answer(host: HostName, request: Request) {
    const isPreflight = request.method === 'OPTIONS';
    const response = isPreflight
      ? new Response(null, { status: 204 })
      : await this.answerInWorld(host, request);
    response.headers.set('access-control-allow-origin', '*');
    if (isPreflight) {
      response.headers.set('access-control-allow-methods', 'GET, POST, PUT, DELETE');
      response.headers.set('access-control-allow-headers', allowedHeaders);
      response.headers.set('access-control-max-age', '600');
    }
    return response;
  }

  private async answerInWorld(host: HostName, request: Request) {
    const url = new URL(request.url);
    const world = request.headers.get('sandbox-world') ?? url.searchParams.get('world');
    const runningWorld = this.worlds.get(world || 'default');

    if (host === 'API' && url.pathname.startsWith('/control/')) {
      return answerControlRequest(url.pathname.slice('/control/'.length), request, runningWorld);
    }
    const page = host === 'API' && request.method === 'GET' && findPage(url.pathname);
    if (page) return toResponse(page({ url, runningWorld, origins: this.origins }));

    const received: ReceivedRequest = {
      at: runningWorld.now.toISOString(),
      host,
      method: request.method,
      path: url.pathname + url.search,
      headers: Object.fromEntries(request.headers),
      calls: [],
    };
    runningWorld.receive(received);
    const response = await this.answerReceived(request, received, runningWorld);
    received.status = response.status;
    return response;
  }

  private async answerReceived(
    request: Request,
    received: ReceivedRequest,
    runningWorld: RunningWorld,
  ) {
    const { host, method } = received;
    const { pathname, searchParams: query } = new URL(request.url);
    const context = this.createContext(runningWorld);
    if (host === 'API' && pathname.startsWith('/api/trpc/')) {
      return answerProcedures(request, { runningWorld, context, received });
    }

    const content = new Uint8Array(await request.arrayBuffer());
    try {
      Object.assign(received, describeBody(content, received.headers['content-type']));
      const endpoint = findEndpoint(method, host, pathname);
      if (!endpoint) throw this.noEndpointError(host, method, pathname);

      const { name, path, answer } = endpoint;
      const { headers, body } = received;
      const answered = await runningWorld.answerAsPlanned(name, async () =>
        answer({ path, query, headers, body, content, runningWorld }, context),
      );
      return toResponse(answered);
    } catch (error) {
      return toErrorResponse(error);
    }
  }

  private createContext(runningWorld: RunningWorld): Context {
    const { origins } = this;
    return {
      world: runningWorld.world,
      get now() {
        return runningWorld.now;
      },
      redeemCaptchaToken,
      uploadUrl: (fileName, contentType) =>
        uploadUrl(origins.A, runningWorld.id, fileName, contentType),
      fileUrl: fileName => fileUrl(origins.A, runningWorld.id, fileName),
      hasFile: fileName => runningWorld.files.has(fileName),
    };
  }

  private noEndpointError(host: HostName, method: string, path: string) {
    const owner = (['API', 'A', 'B'] as const).find(other =>
      path.startsWith('/api/trpc/') ? other === 'API' : findEndpoint(method, other, path),
    );
    if (!owner) return new SandboxError(`Nothing answers ${method} ${path}`, 'NOT_FOUND');
    return new SandboxError(
      `This is ${hostTitles[host]}; ${method} ${path} belongs to ${hostTitles[owner]} at ${this.origins[owner]}`,
      'BAD_REQUEST',
      421,
    );
  }
}

function describeBody(
  content: Uint8Array,
  contentType = '',
): Pick<ReceivedRequest, 'body' | 'upload'> {
  if (!content.length) return {};
  if (!contentType.startsWith('application/json')) {
    const firstBytes = Buffer.from(content.subarray(0, 16)).toString('hex');
    return { upload: { contentType, size: content.length, firstBytes } };
  }
  try {
    return { body: JSON.parse(Buffer.from(content).toString()) };
  } catch {
    throw new SandboxError('The body is not JSON');
  }
}

function toResponse(answer: unknown) {
  if (answer instanceof FileAnswer) {
    return new Response(answer.content, { headers: { 'content-type': answer.contentType } });
  }
  return answer === undefined ? new Response() : Response.json(answer);
}

function toErrorResponse(error: unknown): Response {
  if (!(error instanceof SandboxError)) {
    console.error('The sandbox failed:', error);
    return toErrorResponse(new SandboxError(String(error), 'INTERNAL_SERVER_ERROR'));
  }
  const { message, httpStatus: status } = error;
  // Tests may plan a 204, which allows no body.
  if (status === 204) return new Response(null, { status });
  return Response.json({ status, message, error_description: message }, { status });
}
