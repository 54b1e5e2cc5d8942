import type { TRPCLink } from '@trpc/client';

import { openProcedures, type AppRouter, type Credentials } from './contract';

/** Adds the rider to the input of every call but the open ones. */
export const asRider =
  (rider: Credentials): TRPCLink<AppRouter> =>
  () =>
  ({ op, next }) => {
    const isOpen = openProcedures.some(name => name === op.path);
    return next(isOpen ? op : { ...op, input: { ...rider, ...(op.input as object | undefined) } });
  };
