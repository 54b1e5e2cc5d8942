import { splitLink, type TRPCLink } from '@trpc/client';
import { observable } from '@trpc/server/observable';

import { pause } from '@/services/pause';

import type { AppRouter, Queries } from './contract';

/** No rider waits for these: they decorate a screen, or ask about the app itself. */
const unhurried: readonly (keyof Queries)[] = [
  'stationIcon',
  'stationGallery',
  'stationBanner',
  'stationImages',
  'rentalRoute',
  'getRentalStats',
  'systemVexoStatus',
  'checkVersion',
];

const MOMENT_MS = 50;

/**
 * Calls that leave in the same turn share a request, which is answered when the slowest of them is: a
 * price must not wait for a picture, nor the running rentals for the ended ones. `send` stands here
 * three times, and each of the three has requests of its own.
 */
export const othersFirst = (send: TRPCLink<AppRouter>) =>
  splitLink<AppRouter>({
    condition: ({ path }) => unhurried.some(name => name === path),
    true: [aMomentLater, send],
    false: splitLink({
      condition: ({ context }) => context.group === 'history',
      true: send,
      false: send,
    }),
  });

/** Calls of the same moment leave together. */
const aMomentLater: TRPCLink<AppRouter> = () => {
  let moment: Promise<void> | undefined;

  async function passMoment() {
    await pause(MOMENT_MS);
    moment = undefined;
  }

  return ({ op, next }) =>
    observable(observer => {
      moment ??= passMoment();
      void moment.then(() => next(op).subscribe(observer));
    });
};
