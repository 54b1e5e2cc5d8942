import { images, rest } from './answers/rest';
import { appBackend } from './appBackend';
import { authenticateRider } from './authenticateRider';
import { cardService } from './cardService';
import type { Context } from './context';
import type { HostName } from './control.types';
import type { RawRestRequest } from './rawRest.types';
import { storage } from './storage';

type Endpoint = {
  name: string;
  pattern: RegExp;
  answer: (request: RawRestRequest, context: Context) => unknown;
};

const endpoints: Endpoint[] = [
  ...Object.entries(rest).map(([name, answer]) =>
    createEndpoint(name, (request, context) =>
      answer(request, { ...context, user: authenticateRider(request, context) }),
    ),
  ),
  ...[images, storage, cardService, appBackend].flatMap(answers =>
    Object.entries(answers).map(([name, answer]) => createEndpoint(name, answer)),
  ),
];

function createEndpoint(name: string, answer: Endpoint['answer']): Endpoint {
  const pattern = name
    .replace(/\./g, '\\.')
    .replace(/:(\w+)/g, '(?<$1>[^/]+)')
    .replace('*', '(?<rest>.+)');
  return { name, pattern: new RegExp(`^${pattern}$`), answer };
}

export const endpointNames = endpoints.map(({ name }) => name);

/** Finds the endpoint for a request, and the values of the `:name` segments in its path. */
export function findEndpoint(method: string, host: HostName, path: string) {
  for (const { name, pattern, answer } of endpoints) {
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
