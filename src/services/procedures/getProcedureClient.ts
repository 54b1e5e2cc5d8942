import { createTRPCClient, httpBatchLink } from '@trpc/client';

import { inTime, NoAnswer } from '@/services/inTime';
import { settings } from '@/services/settings';

import type { AppRouter } from './contract';

/**
 * Queries travel in the address, and servers commonly refuse one above 8 KB. A long history asks
 * for a picture per rental, and one such refusal would take the running rentals down with it.
 */
const LONGEST_ADDRESS = 8_000;

/** A lock that the server opens takes its time. */
const LONGEST_CALL_MS = 60_000;

/** Calls made in one turn travel in one request, or in a few when they are very many. */
export function getProcedureClient() {
  return createTRPCClient<AppRouter>({
    links: [
      httpBatchLink({
        url: `${settings.API_URL}/api/trpc`,
        maxURLLength: LONGEST_ADDRESS,
        fetch: (address, options) => inTime(call(address, options as RequestInit), LONGEST_CALL_MS),
      }),
    ],
  });
}

/** Reads the answer whole, so that one that breaks off half-way is given up as well. */
async function call(address: RequestInfo | URL | string, options: RequestInit) {
  try {
    const response = await fetch(address, options);
    const answer: unknown = await response.json();
    return { ok: response.ok, json: async () => answer };
  } catch {
    // No network, or a page of somebody on the way, such as a station's Wi-Fi that wants a sign-in.
    throw new NoAnswer();
  }
}
