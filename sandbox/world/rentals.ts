import type { DiscountType, LatLng, Rate, RentalBilling, RentalRoute } from '@/services/records';

import { createBill, toRentalCoupon, toRentalRate, type Pricing } from './billing';
import { gid } from './ids';
import { pointAt } from './places';
import { type Rider, riderIds } from './riders';
import type { System } from './systems';
import { inUseCode, type KindCode, kindCodes, type Unit } from './units';

/** A rental as the sandbox stores it. Without a `receipt`, its price is computed from `pricing`. */
export type RentalEntry = {
  id: string;
  legacyId: number;
  riderId: string;
  unitGid: string;
  stationGid?: string;
  /** Missing or unreadable in some of Omar's rentals, to test how the app shows them. */
  startedAt?: string;
  endedAt?: string;
  /** The return time that the rider chose. */
  endBy?: string;
  start: LatLng;
  cardId?: string;
  rating?: number;
  pricing: Pricing;
  perkId?: string;
  receipt?: RentalBilling;
  /** The photos of the return and of the rider's reports. */
  photos: RentalPhoto[];
  routes: RentalRoute[];
};

export type RentalPhoto = {
  id: string;
  /** Missing for the photo of the return. */
  category?: string;
  tag?: string;
  note?: string;
  fileName: string;
  isConfirmed: boolean;
};

const MINUTE_MS = 60_000;
const DAY_MS = 1_440 * MINUTE_MS;

type RentalSources = { riders: Rider[]; systems: System[]; units: Unit[]; now: Date };

/** The id of Jonah's running rental of this kind of hardware. */
export function runningRentalId(code: KindCode) {
  return gid('rental', kindCodes.indexOf(code) + 1);
}

/** Creates the rentals of a new world, the oldest of each rider first. */
export function createRentals({ riders, systems, units, now }: RentalSources): RentalEntry[] {
  const { mara, theo, jonah, omar } = riderIds;
  const rentals: RentalEntry[] = [];

  function add(riderId: string, unitCode: string, more: Partial<RentalEntry>) {
    const unit = units.find(({ code }) => code === unitCode);
    const system = systems.find(candidate => candidate.gid === unit?.systemGid);
    if (!unit || !system) throw new Error(`No unit goes by the code "${unitCode}"`);

    const card = riders.find(({ id }) => id === riderId)?.cards[0];
    const number = rentals.length + 1;
    const rental: RentalEntry = {
      id: gid('rental', number),
      legacyId: 900_000 + number,
      riderId,
      unitGid: unit.gid,
      stationGid: unit.stationGid,
      start: pointAt(150, 150),
      cardId: card?.id,
      pricing: pricingOf(system, system.rates[0]),
      photos: [],
      routes: [],
      ...more,
    };
    rentals.push(rental);
    return rental;
  }

  function addCompleted(riderId: string, unitCode: string, past: PastRental) {
    const { daysAgo, minutes, pricing, receipt, ...more } = past;
    const end = now.getTime() - daysAgo * DAY_MS;
    const rental = add(riderId, unitCode, {
      startedAt: new Date(end - minutes * MINUTE_MS).toISOString(),
      endedAt: new Date(end).toISOString(),
      ...more,
    });
    rental.pricing = { ...rental.pricing, ...pricing };
    rental.receipt = { ...createBill(minutes * 60, rental.pricing), ...receipt };
  }

  const minutesAgo = (minutes: number) =>
    new Date(now.getTime() - minutes * MINUTE_MS).toISOString();
  kindCodes.forEach((code, index) => {
    add(jonah, inUseCode(code), { startedAt: minutesAgo(11 * (kindCodes.length - index)) });
  });

  addCompleted(mara, 'kayak', {
    daysAgo: 12,
    minutes: 95,
    rating: 5,
    routes: [createRoute(1, 'Bay')],
  });
  addCompleted(mara, 'bike-1', { daysAgo: 3, minutes: 18, routes: [createRoute(2, 'Downtown')] });

  for (let daysAgo = 57; daysAgo >= 1; daysAgo--) {
    const special = specialPastRentals[daysAgo - 1];
    const unitCode = special ? 'kayak' : pastUnitCodes[daysAgo % pastUnitCodes.length];
    addCompleted(theo, unitCode ?? 'kayak', {
      daysAgo,
      minutes: 7 + ((daysAgo * 37) % 200),
      rating: daysAgo % 4 === 0 ? undefined : 1 + (daysAgo % 5),
      ...special,
    });
  }
  add(theo, 'bike-2', { startedAt: minutesAgo(25), routes: [createRoute(3, 'Lake path')] });

  add(omar, 'omar-1', { startedAt: undefined });
  add(omar, 'omar-2', { startedAt: 'yesterday, after lunch' });
  add(omar, 'omar-3', { startedAt: minutesAgo(-90) });
  add(omar, 'omar-4', { startedAt: minutesAgo(3 * 1_440), endBy: minutesAgo(2 * 1_440) });
  return rentals;
}

export function pricingOf({ currency, taxPercent }: System, rate: Rate | undefined): Pricing {
  return { rate: rate && toRentalRate(rate), currency, taxPercent };
}

type PastRental = Partial<Omit<RentalEntry, 'pricing'>> & {
  daysAgo: number;
  minutes: number;
  pricing?: Partial<Pricing>;
};

const pastUnitCodes = ['kayak', 'bike-1', 'free-scooter-1', 'cornhole', 't-handle'];

/** Theo's last rentals, newest first: one receipt of every kind, and every kind of route. */
const specialPastRentals: Partial<PastRental>[] = [
  { routes: [] },
  { routes: [createRoute(11)] },
  { routes: [1, 2, 3, 4, 5, 6, 7, 8, 9].map(number => createRoute(20 + number, `Leg ${number}`)) },
  { pricing: { currency: 'EUR', taxPercent: 19 } },
  { receipt: { pending_charge: { pending: true } } },
  { receipt: { void_charge: true } },
  { receipt: { pending_charge: { pending: true }, void_charge: true } },
  { pricing: { coupon: pastCoupon('percent', 25) } },
  { pricing: { coupon: pastCoupon('money', 300) } },
  { pricing: { coupon: pastCoupon('time', 1_800) } },
  { pricing: { perk: { membership_name: 'Ferry Crew', waive_base_rate: true, free_time: 3_600 } } },
  { pricing: { perk: { membership_name: 'Wenlock College', discount: 50, money_off: 100 } } },
  { pricing: { rate: undefined } },
  { minutes: 26 * 60 },
];

function pastCoupon(type: DiscountType, discount: number) {
  return toRentalCoupon({ gid: gid('coupon', 90), code: 'THANKS', discount_type: type, discount });
}

/** A wavy line through the city, its newest point first. */
function createRoute(number: number, name?: string): RentalRoute {
  const route = Array.from({ length: 24 }, (_, index) =>
    pointAt(-400 + 40 * index, -300 + 12 * number + 90 * Math.sin(index / 3 + number)),
  );
  return { id: `track-${number}`, display_name: name, route };
}
