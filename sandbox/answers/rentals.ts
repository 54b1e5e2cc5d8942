import { type RiderContext, SandboxError } from '../context';
import type { RentalEntry } from '../world';
import { bill, couponOfRental } from '../world/billing';
import { fleetFor } from '../world/region';
import type { MutationsNamed, QueriesNamed } from './answers.types';
import { find, findOwnCoupon, findOwnRental } from './find';
import { rentalRecord, secondsOf } from './records';

/** A rental costs nothing when its rider has reported this early what was wrong. */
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

  /** A single track comes without its list. */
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
    const unit = find(units, 'hardware', ({ gid }) => gid === rental.unitGid);
    const system = find(systems, 'system', ({ gid }) => gid === unit.systemGid);
    // Reports of the start itself, such as that of a lock which never opened, name no time.
    const { tags = [], duration_at_report: reportedAfter = 0 } = report ?? {};
    const isEarly = reportedAfter <= (system.gracePeriodSeconds ?? DEFAULT_GRACE_SECONDS);
    const isDeclined = user.cards.some(
      ({ id, declineCode }) => id === rental.cardId && declineCode,
    );

    rental.endedAt = now.toISOString();
    rental.receipt = bill(secondsOf(rental, now), rental.terms);
    if (tags.length > 0 && isEarly) waive(rental, context);
    if (isDeclined && rental.receipt.total) rental.receipt.pending_charge = { pending: true };
    // A unit that stands free on the map stays where its rider left it. The region's are not the
    // world's own, so they never move.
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
    const unit = find(units, 'hardware', ({ gid }) => gid === rental.unitGid);
    const system = find(systems, 'system', ({ gid }) => gid === unit.systemGid);
    rental.terms.coupon = couponOfRental(findOwnCoupon(coupon_id, system, user));
    return { message: 'Applied' };
  },
};

/** From now on the rental costs nothing, also when its receipt is written already. */
export function waive(rental: RentalEntry, { now }: RiderContext) {
  rental.terms = { ...rental.terms, rate: undefined };
  if (rental.receipt) rental.receipt = bill(secondsOf(rental, now), rental.terms);
}
