import { createTRPCClient, httpBatchLink, httpLink, splitLink, type TRPCLink } from '@trpc/client';
import { tap } from '@trpc/server/observable';

import { request } from '@/services/request';
import { settings } from '@/services/settings';
import { NoAnswerError } from '@/services/withTimeout';

import { addCredentials } from './addCredentials';
import { batchByPriority } from './batchByPriority';
import type { AppRouter, Credentials } from './contract';

/** A batch of queries travels in the URL, and servers commonly refuse one above 8 KB. */
const MAX_URL_LENGTH = 8_000;

/** Longer than for queries, because some mutations make the server open a lock. */
const MUTATION_TIMEOUT_MS = 60_000;

/** Creates a client that calls the server's procedures as this rider. */
export function getProcedureClient(rider: Credentials) {
  const url = `${settings.API_URL}/api/trpc`;
  return createTRPCClient<AppRouter>({
    links: [
      addCredentials(rider),
      fillMissingData,
      // Mutations are not batched: a batch waits for a timer, and Android stops timers when the phone is
      // locked. A rental whose rider locks the phone while ending it would go on and cost money.
      splitLink({
        condition: ({ type }) => type === 'mutation',
        true: httpLink({ url, fetch: fetchMutation }),
        false: batchByPriority(
          httpBatchLink({ url, maxURLLength: MAX_URL_LENGTH, fetch: fetchFromTRPC }),
        ),
      }),
    ],
  });
}

/** A system without terms or rates may answer without data, which React Query would treat as a failure. */
const fillMissingData: TRPCLink<AppRouter> =
  () =>
  ({ op, next }) =>
    next(op).pipe(
      tap({
        next({ result }) {
          if (!('data' in result)) return;
          if (op.path === 'systemTos') result.data ??= '';
          if (op.path === 'getSystemRates') result.data ??= null;
        },
      }),
    );

/** Sends a mutation as a batch of one, since the server expects batches. */
async function fetchMutation(url: unknown, options: { method?: string; body?: unknown } = {}) {
  const batch = { ...options, body: `{"0":${String(options.body)}}` };
  const { ok, json } = await fetchFromTRPC(`${String(url)}?batch=1`, batch, MUTATION_TIMEOUT_MS);
  const answer = await json();
  return { ok, json: async () => (Array.isArray(answer) ? answer[0] : answer) };
}

async function fetchFromTRPC(url: unknown, options?: { method?: string }, timeoutMs?: number) {
  const { ok, status, json } = await request(String(url), options, timeoutMs);
  const answer = json<{ error?: { code?: unknown } } | null>();
  // tRPC answers with a list, or with one error for the whole batch, whose code is negative. Anything
  // else comes from a gateway that cannot reach it.
  const isFromTRPC = Array.isArray(answer) || Number(answer?.error?.code) < 0;
  if (!isFromTRPC) throw new NoAnswerError('failure', `Status ${status}`);
  return { ok, json: async () => answer };
}
