import type { TRPCLink } from '@trpc/client';

import { proceduresWithoutCredentials, type AppRouter, type Credentials } from './contract';

/** Adds the rider's phone and token to the input of every call that needs them. */
export const addCredentials =
  (rider: Credentials): TRPCLink<AppRouter> =>
  () =>
  ({ op, next }) => {
    if (proceduresWithoutCredentials.some(name => name === op.path)) return next(op);
    return next({ ...op, input: { ...rider, ...(op.input as object | undefined) } });
  };
