import NetInfo from '@react-native-community/netinfo';
import {
  focusManager,
  onlineManager,
  QueryClient,
  QueryClientProvider,
} from '@tanstack/react-query';
import { createTRPCContext, createTRPCOptionsProxy } from '@trpc/tanstack-react-query';
import { useEffect, useMemo, useState, type ReactNode } from 'react';
import { AppState } from 'react-native';

import { useAuth, type SessionUser } from '@/services/auth';
import { wasSilence } from '@/services/inTime';

import type { AppRouter } from './contract';
import { getProcedureClient } from './getProcedureClient';

const { TRPCProvider, useTRPC, useTRPCClient } = createTRPCContext<
  AppRouter,
  { keyPrefix: true }
>();

/** The server's procedures, as options for `useQuery`, `useInfiniteQuery` and `useMutation`. */
export const useProcedures = useTRPC;

/** The same procedures as plain functions, for what outlives a screen. */
export const useProcedureClient = useTRPCClient;

// The phone tells when to ask again. Left alone, the package also asks a search engine's server once
// a minute, and every five seconds where that is blocked.
NetInfo.configure({ reachabilityShouldRun: () => false });
onlineManager.setEventListener(setOnline =>
  NetInfo.addEventListener(({ isConnected }) => setOnline(isConnected === true)),
);

/** Holds what was asked for before the first provider is drawn. */
let launchCache: QueryClient | undefined;

/** The cache that the first provider will have, and the procedures that fill it. */
export function openLaunchCache({ phone, userToken: token }: SessionUser) {
  const cache = createCache();
  launchCache = cache;
  const procedures = createTRPCOptionsProxy<AppRouter, { keyPrefix: true }>({
    client: getProcedureClient({ phone, token }),
    queryClient: cache,
    keyPrefix: phone,
  });
  return { cache, procedures };
}

/** Each provider has a cache of its own. */
export function ProceduresProvider({ children }: { children: ReactNode }) {
  const { phone, userToken: token } = useAuth().user;
  const client = useMemo(() => getProcedureClient({ phone, token }), [phone, token]);
  const [cache] = useState(() => launchCache ?? createCache());

  useEffect(() => {
    launchCache = undefined;
    const subscription = AppState.addEventListener('change', state =>
      focusManager.setFocused(state === 'active'),
    );
    return () => subscription.remove();
  }, []);

  return (
    <TRPCProvider trpcClient={client} queryClient={cache} keyPrefix={phone}>
      <QueryClientProvider client={cache}>{children}</QueryClientProvider>
    </TRPCProvider>
  );
}

function createCache() {
  return new QueryClient({
    defaultOptions: {
      queries: {
        // Phones that wake up call themselves offline for a while, and are often wrong. Whether there
        // is a network is found out by asking the server.
        networkMode: 'always',
        refetchOnReconnect: true,
        retry: (failures, error) => failures < 3 && !wasSilence(error),
      },
      // Without this, a rental asked for in a dead spot would start, and cost money, whenever the
      // phone finds a network again. The rider is told at once instead.
      mutations: { networkMode: 'always' },
    },
  });
}
