import { type RiderContext, SandboxError } from '../context';
import { nextNumber, type RentalEntry, type Rider, type System, type Unit } from '../world';
import { toRentalCoupon, toRentalPerk } from '../world/billing';
import { gid } from '../world/ids';
import { type Fleet, fleetFor } from '../world/region';
import { pricingOf } from '../world/rentals';
import type { MutationsNamed } from './answers.types';
import { findOrRefuse, findOwnCoupon } from './find';
import { findHeldPerk } from './memberships';
import { rentalRecord, runningRentalOf } from './records';

export const startRental: MutationsNamed<'startRental'>['startRental'] = ({ body }, context) => {
  const { world, user, now } = context;
  const fleet = fleetFor(user, world);
  const unit = findOrRefuse(fleet.units, 'hardware', each => each.gid === body.hardware_id);
  const system = findOrRefuse(fleet.systems, 'system', each => each.gid === unit.systemGid);

  if (body.user_id !== user.id) throw new SandboxError('This is not your account', 'FORBIDDEN');
  checkUnitCanBeRented(unit, system, fleet, context);
  if (system.use_user_device_gps && body.latitude === undefined) {
    throw typedError('LOCATION_REQUIRED', 'Your position is needed to rent here.');
  }
  if (needsCard(system)) checkCard(body.payment_method_id, user, now);

  const coupon = body.coupon_id && findOwnCoupon(body.coupon_id, system, user);
  const heldPerk = body.perk_id && findHeldPerk(body.perk_id, system, context);
  const station = fleet.stations.find(each => each.gid === unit.stationGid);
  const number = nextNumber(world);
  const rental: RentalEntry = {
    id: gid('rental', number),
    legacyId: 900_000 + number,
    riderId: user.id,
    unitGid: unit.gid,
    stationGid: unit.stationGid,
    startedAt: now.toISOString(),
    endBy: body.end_by,
    start: {
      latitude: body.latitude ?? unit.latitude ?? station?.lat ?? user.latitude,
      longitude: body.longitude ?? unit.longitude ?? station?.long ?? user.longitude,
    },
    cardId: body.payment_method_id,
    perkId: body.perk_id,
    pricing: {
      ...pricingOf(system, findRate(body.rate_id, system)),
      coupon: coupon ? toRentalCoupon(coupon) : undefined,
      perk: heldPerk ? toRentalPerk(heldPerk.perk, heldPerk.membership) : undefined,
    },
    photos: [],
    routes: [],
  };
  world.rentals.push(rental);
  return rentalRecord(rental, fleet, context);
};

/** An error with its type in brackets, such as "[RATE_REQUIRED] Please choose a rate." */
function typedError(type: string, message: string) {
  return new SandboxError(`[${type}] ${message}`);
}

function checkUnitCanBeRented(
  unit: Unit,
  system: System,
  fleet: Fleet,
  { world, user }: RiderContext,
) {
  const currentRental = runningRentalOf(unit, world);
  if (currentRental?.riderId === user.id) {
    throw new SandboxError('This rental is already being started', 'CONFLICT');
  }
  if (currentRental) throw typedError('HARDWARE_IN_USE', 'Somebody else is using this unit.');
  if (system.hibernation) throw typedError('SYSTEM_IN_HIBERNATION', system.hibernation.message);

  const unitsOfSystem = fleet.units.filter(each => each.systemGid === system.gid);
  const rentedByUser = unitsOfSystem.filter(
    each => runningRentalOf(each, world)?.riderId === user.id,
  );
  if (system.maxOpenRentals && rentedByUser.length >= system.maxOpenRentals) {
    throw typedError('MAX_OPEN_RENTALS', `You can rent ${system.maxOpenRentals} at once here.`);
  }
}

function needsCard(system: System) {
  const { hasRates, billing, allow_rental_without_card, requireCreditCard } = system;
  return requireCreditCard || (hasRates && billing && !allow_rental_without_card);
}

function checkCard(cardId: string | undefined, { cards }: Rider, now: Date) {
  const found = cards.find(({ id }) => id === cardId);
  if (!found?.card) throw typedError('PAYMENT_METHOD_REQUIRED', 'Please choose a payment method.');

  const { funding, exp_year, exp_month } = found.card;
  // `Date` counts months from 0, so this is the first day after the card's last month.
  const expiresAt = new Date(exp_year ?? 0, exp_month ?? 0);
  if (funding === 'prepaid')
    throw typedError('card_not_supported', 'Prepaid cards are not accepted.');
  if (expiresAt <= now) throw typedError('expired_card', 'Your card has expired.');
  if (found.declineCode) throw typedError(found.declineCode, 'Your card was declined.');
}

function findRate(rateId: string | undefined, { use_dynamic_pricing, rates }: System) {
  if (rateId) return findOrRefuse(rates, 'rate', ({ gid: rateGid }) => rateGid === rateId);
  if (rates.length > 1 && !use_dynamic_pricing) {
    throw typedError('RATE_REQUIRED', 'Please choose a rate.');
  }
  return rates[0];
}
