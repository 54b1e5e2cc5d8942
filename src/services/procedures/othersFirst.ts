import type { TRPCLink } from '@trpc/client';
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
 * Calls that leave in the same turn share a request, which is answered when the slowest of them is.
 * So the unhurried ones leave a moment later: a price must not wait for a picture.
 */
export const othersFirst: TRPCLink<AppRouter> = () => {
  let moment: Promise<void> | undefined;

  async function passMoment() {
    await pause(MOMENT_MS);
    moment = undefined;
  }

  return ({ op, next }) => {
    if (!unhurried.some(name => name === op.path)) return next(op);
    return observable(observer => {
      moment ??= passMoment();
      void moment.then(() => next(op).subscribe(observer));
    });
  };
};
