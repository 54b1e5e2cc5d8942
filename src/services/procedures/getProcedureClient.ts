import { createTRPCClient, httpBatchLink } from '@trpc/client';

import { settings } from '@/services/settings';

import type { AppRouter } from './contract';

/** Calls made in one turn travel in one request. */
export function getProcedureClient() {
  return createTRPCClient<AppRouter>({
    links: [httpBatchLink({ url: `${settings.API_URL}/api/trpc` })],
  });
}
