import { splitLink, type TRPCLink } from '@trpc/client';
import { observable } from '@trpc/server/observable';

import { pause } from '@/services/pause';

import type { AppRouter, Queries } from './contract';

/** Queries that no rider waits for: pictures, statistics and checks of the app itself. */
const lowPriority: readonly (keyof Queries)[] = [
  'stationIcon',
  'stationGallery',
  'stationBanner',
  'stationImages',
  'rentalRoute',
  'getRentalStats',
  'systemVexoStatus',
  'checkVersion',
];

const LOW_PRIORITY_DELAY_MS = 50;

/**
 * Batches urgent queries, the rental history and low-priority queries separately: a batch is answered only
 * when its slowest query is. Each of the three uses of `batchLink` makes batches of its own.
 */
export const batchByPriority = (batchLink: TRPCLink<AppRouter>) =>
  splitLink<AppRouter>({
    condition: ({ path }) => lowPriority.some(name => name === path),
    true: [delayTogether, batchLink],
    false: splitLink({
      condition: ({ context }) => context.group === 'history',
      true: batchLink,
      false: batchLink,
    }),
  });

/** Holds queries back for a moment, then lets them all go at once, so that they share a batch. */
const delayTogether: TRPCLink<AppRouter> = () => {
  let delay: Promise<void> | undefined;

  async function startDelay() {
    await pause(LOW_PRIORITY_DELAY_MS);
    delay = undefined;
  }

  return ({ op, next }) =>
    observable(observer => {
      delay ??= startDelay();
      void delay.then(() => next(op).subscribe(observer));
    });
};
