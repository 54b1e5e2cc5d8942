import { images, rest } from './answers/rest';
import { appBackend } from './appBackend';
import { cards } from './cards';
import type { Context } from './context';
import type { HostName } from './control';
import type { FrameRequest } from './frame.types';
import { riderOf } from './riderOf';
import { storage } from './storage';

type Endpoint = {
  name: string;
  path: RegExp;
  answer: (request: FrameRequest, context: Context) => unknown;
};

const endpoints: Endpoint[] = [
  ...Object.entries(rest).map(([name, answer]) =>
    endpoint(name, (request, context) =>
      answer(request, { ...context, user: riderOf(request, context) }),
    ),
  ),
  ...[images, storage, cards, appBackend].flatMap(answers =>
    Object.entries(answers).map(([name, answer]) => endpoint(name, answer)),
  ),
];

function endpoint(name: string, answer: Endpoint['answer']): Endpoint {
  const path = name
    .replace(/\./g, '\\.')
    .replace(/:(\w+)/g, '(?<$1>[^/]+)')
    .replace('*', '(?<rest>.+)');
  return { name, path: new RegExp(`^${path}$`), answer };
}

export const endpointNames = endpoints.map(({ name }) => name);

/** The endpoint for this request, with the values of its path's open segments. */
export function findEndpoint(method: string, host: HostName, path: string) {
  for (const { name, path: pattern, answer } of endpoints) {
    const match = pattern.exec(`${method} ${host} ${path}`);
    if (match) return { name, answer, path: decodeValues(match.groups) };
  }
  return undefined;
}

function decodeValues(values: Record<string, string> = {}) {
  return Object.fromEntries(
    Object.entries(values).map(([name, value]) => [name, decodeURIComponent(value)]),
  );
}
