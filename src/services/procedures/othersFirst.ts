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
 * So the unhurried ones leave a moment later, and never together with others: a price must not wait
 * for a picture. Other calls travel with those that have the same `group` in their context, or none.
 */
export const othersFirst: TRPCLink<AppRouter> = () => {
  let moment: Promise<void> | undefined;
  let request: { group: unknown; hasLeft: Promise<void> } | undefined;

  async function passMoment() {
    await pause(MOMENT_MS);
    moment = undefined;
  }

  async function leave(group: unknown, send: () => void) {
    while (request && request.group !== group) await request.hasLeft;
    send();
    // The request leaves with a timer, too, which `send` has set just before this one.
    const own = { group, hasLeft: pause(0) };
    request = own;
    await own.hasLeft;
    if (request === own) request = undefined;
  }

  return ({ op, next }) => {
    const isUnhurried = unhurried.some(name => name === op.path);
    return observable(observer => {
      const send = () => next(op).subscribe(observer);
      if (!isUnhurried) return void leave(op.context.group, send);
      moment ??= passMoment();
      void moment.then(() => leave('unhurried', send));
    });
  };
};
