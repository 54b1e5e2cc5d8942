import { createTRPCClient, httpBatchLink } from '@trpc/client';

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

/** Calls made in one turn travel in one request, or in a few when they are very many. */
export function getProcedureClient(rider: Credentials) {
  return createTRPCClient<AppRouter>({
    links: [
      asRider(rider),
      othersFirst,
      httpBatchLink({
        url: `${settings.API_URL}/api/trpc`,
        maxURLLength: LONGEST_ADDRESS,
        fetch: call,
      }),
    ],
  });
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
