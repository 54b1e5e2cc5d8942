import { createTRPCClient, httpBatchLink, httpLink, splitLink, type TRPCLink } from '@trpc/client';
import { tap } from '@trpc/server/observable';

import { NoAnswer } from '@/services/inTime';
import { request } from '@/services/request';
import { settings } from '@/services/settings';

import { asRider } from './asRider';
import type { AppRouter, Credentials } from './contract';
import { othersFirst } from './othersFirst';

/**
 * Queries travel in the address, and servers commonly refuse one above 8 KB. A long history asks
 * for a picture per rental, and one such refusal would take the running rentals down with it.
 */
const LONGEST_ADDRESS = 8_000;

/** A lock that the server opens takes its time. */
const LONGEST_CHANGE_MS = 60_000;

/**
 * Queries made in one turn travel in one request, or in a few when they are very many. They wait for a
 * timer, and Android stops all timers when the phone is locked. So changes leave at once: a rider who
 * puts the phone away while the rental ends must not pay on.
 */
export function getProcedureClient(rider: Credentials) {
  const url = `${settings.API_URL}/api/trpc`;
  return createTRPCClient<AppRouter>({
    links: [
      asRider(rider),
      withTerms,
      splitLink({
        condition: ({ type }) => type === 'mutation',
        true: httpLink({ url, fetch: callAlone }),
        false: othersFirst(httpBatchLink({ url, maxURLLength: LONGEST_ADDRESS, fetch: call })),
      }),
    ],
  });
}

/** A system without terms may answer without data, which a query would take for a failure. */
const withTerms: TRPCLink<AppRouter> =
  () =>
  ({ op, next }) =>
    next(op).pipe(
      tap({
        next({ result }) {
          if (op.path === 'systemTos' && 'data' in result) result.data ??= '';
        },
      }),
    );

/** Speaks to the server as a batch of one. */
async function callAlone(address: unknown, options: { method?: string; body?: unknown } = {}) {
  const batch = { ...options, body: `{"0":${String(options.body)}}` };
  const { ok, json } = await call(`${String(address)}?batch=1`, batch);
  const answer = await json();
  return { ok, json: async () => (Array.isArray(answer) ? answer[0] : answer) };
}

async function call(address: unknown, options: { method?: string } = {}) {
  const longestWaitMs = options.method === 'POST' ? LONGEST_CHANGE_MS : undefined;
  const { ok, status, json } = await request(String(address), options, longestWaitMs);
  const answer = json<{ error?: { code?: unknown } } | null>();
  // Procedures answer in a list, or with one error for all, numbered below zero. Anything else comes
  // from a gateway that cannot reach them.
  const isTheirs = Array.isArray(answer) || Number(answer?.error?.code) < 0;
  if (!isTheirs) throw new NoAnswer('failure', `Status ${status}`);
  return { ok, json: async () => answer };
}
