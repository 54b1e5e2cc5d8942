import { type RiderContext, SandboxError } from '../context';
import type { RentalEntry } from '../world';
import { createBill, toRentalCoupon } from '../world/billing';
import { fleetFor } from '../world/region';
import type { MutationsNamed, QueriesNamed } from './answers.types';
import { findOrRefuse, findOwnCoupon, findOwnRental } from './find';
import { rentalRecord, rentalSeconds } from './records';

/** A rental is free if its rider reports a problem within this time after the start. */
const DEFAULT_GRACE_SECONDS = 300;

export const rentalQueries: QueriesNamed<'rental' | 'getRentalStats' | 'rentalRoute'> = {
  rental({ query, cursor }, context) {
    const { user, world } = context;
    const { status, rental_id, limit } = query;
    const newestFirst = world.rentals
      .filter(
        ({ id, riderId, endedAt }) =>
          riderId === user.id &&
          (!rental_id || id === rental_id) &&
          (!status || status === (endedAt ? 'completed' : 'active')),
      )
      .reverse();

    const start = Number(cursor ?? 0);
    const end = start + limit;
    const fleet = fleetFor(user, world);
    return {
      data: newestFirst.slice(start, end).map(rental => rentalRecord(rental, fleet, context)),
      nextCursor: end < newestFirst.length ? String(end) : null,
    };
  },

  getRentalStats: (_input, { user, world }) => ({
    total_ended_rentals: world.rentals.filter(
      ({ riderId, endedAt }) => riderId === user.id && endedAt,
    ).length,
  }),

  /** Returns a list of routes, but a single route without a list. */
  rentalRoute({ rental_id }, context) {
    const { routes } = findOwnRental(rental_id, context);
    return routes.length === 1 ? (routes[0] ?? null) : routes;
  },
};

export const rentalMutations: MutationsNamed<
  'endRental' | 'rentalRating' | 'applyCouponMidRental'
> = {
  endRental({ rental_id, body }, context) {
    const { world, user, now } = context;
    const { latitude, longitude, early_end_report: report } = body;
    const rental = findOwnRental(rental_id, context);
    if (rental.endedAt) {
      throw new SandboxError('This rental is already being processed', 'CONFLICT');
    }

    const { units, systems } = fleetFor(user, world);
    const unit = findOrRefuse(units, 'hardware', ({ gid }) => gid === rental.unitGid);
    const system = findOrRefuse(systems, 'system', ({ gid }) => gid === unit.systemGid);
    // A report that the lock never opened has no `duration_at_report`, and counts as early.
    const { tags = [], duration_at_report: reportedAfter = 0 } = report ?? {};
    const isEarly = reportedAfter <= (system.gracePeriodSeconds ?? DEFAULT_GRACE_SECONDS);
    const isDeclined = user.cards.some(
      ({ id, declineCode }) => id === rental.cardId && declineCode,
    );

    rental.endedAt = now.toISOString();
    rental.receipt = createBill(rentalSeconds(rental, now), rental.pricing);
    if (tags.length > 0 && isEarly) waiveCost(rental, context);
    if (isDeclined && rental.receipt.total) rental.receipt.pending_charge = { pending: true };
    // A unit without a station stays where its rider left it. Those of the region never move,
    // because all worlds share them.
    if (!unit.stationGid && latitude !== undefined && world.units.includes(unit)) {
      Object.assign(unit, { latitude, longitude });
    }
    return { message: 'Ended' };
  },

  rentalRating({ body: { rental_id, rating } }, context) {
    const rental = findOwnRental(rental_id, context);
    if (!rental.endedAt) throw new SandboxError('Only a finished rental can be rated');
    if (![1, 2, 3, 4, 5].includes(rating)) throw new SandboxError('A rating has 1 to 5 stars');
    rental.rating = rating;
    return { message: 'Saved' };
  },

  applyCouponMidRental({ rental_id, coupon_id }, context) {
    const { world, user } = context;
    const rental = findOwnRental(rental_id, context);
    if (rental.endedAt) throw new SandboxError('This rental has ended');

    const { units, systems } = fleetFor(user, world);
    const unit = findOrRefuse(units, 'hardware', ({ gid }) => gid === rental.unitGid);
    const system = findOrRefuse(systems, 'system', ({ gid }) => gid === unit.systemGid);
    rental.pricing.coupon = toRentalCoupon(findOwnCoupon(coupon_id, system, user));
    return { message: 'Applied' };
  },
};

/** Makes a rental free, also if it has ended and has a receipt. */
export function waiveCost(rental: RentalEntry, { now }: RiderContext) {
  rental.pricing = { ...rental.pricing, rate: undefined };
  if (rental.receipt) rental.receipt = createBill(rentalSeconds(rental, now), rental.pricing);
}
