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
import { isServerTimeout } from '@/services/withTimeout';

import type { AppRouter } from './contract';
import { getProcedureClient } from './getProcedureClient';

const { TRPCProvider, useTRPC, useTRPCClient } = createTRPCContext<
  AppRouter,
  { keyPrefix: true }
>();

/** The server's procedures, as options for `useQuery`, `useInfiniteQuery` and `useMutation`. */
export const useProcedures = useTRPC;

/** The server's procedures as plain functions, for work that goes on after its screen has unmounted. */
export const useProcedureClient = useTRPCClient;

// The phone's own network events are enough. By default NetInfo also polls a Google server.
NetInfo.configure({ reachabilityShouldRun: () => false });
onlineManager.setEventListener(setOnline =>
  NetInfo.addEventListener(({ isConnected }) => setOnline(isConnected === true)),
);

// Never removed: swiping the app away while it records a ride unmounts the provider but keeps this state, and
// Android reports the app as active again before the new screens mount. Failed requests would not be repeated.
AppState.addEventListener('change', state => focusManager.setFocused(state === 'active'));

/** The cache made by `createLaunchCache`, until the first `ProceduresProvider` has taken it over. */
let launchCache: QueryClient | undefined;

/** Creates the query cache before `ProceduresProvider` is mounted, to prefetch queries during the launch. */
export function createLaunchCache({ phone, userToken: token }: SessionUser) {
  const cache = createCache();
  launchCache = cache;
  const procedures = createTRPCOptionsProxy<AppRouter, { keyPrefix: true }>({
    client: getProcedureClient({ phone, token }),
    queryClient: cache,
    keyPrefix: phone,
  });
  return { cache, procedures };
}

/** Calls procedures as the signed-in rider. Each provider has its own query cache. */
export function ProceduresProvider({ children }: { children: ReactNode }) {
  const { phone, userToken: token } = useAuth().user;
  const client = useMemo(() => getProcedureClient({ phone, token }), [phone, token]);
  const [cache] = useState(() => launchCache ?? createCache());

  useEffect(() => {
    launchCache = undefined;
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
        // Ask the server even when the phone says it is offline: just after waking up it is often wrong.
        networkMode: 'always',
        refetchOnReconnect: true,
        retry: (failures, error) => failures < 3 && !isServerTimeout(error),
      },
      // Fail at once when offline. By default the call waits for a network, and a rental would start
      // (and cost money) after the rider has gone.
      mutations: { networkMode: 'always' },
    },
  });
}
