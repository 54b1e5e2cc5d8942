import { type BadCode, createBadCodes } from './codes';
import {
  createHeldMemberships,
  createMemberships,
  type HeldMembership,
  type MembershipOffer,
} from './memberships';
import { createRentals, type RentalEntry } from './rentals';
import { createRiders, type Newcomer, type Rider } from './riders';
import { createStations, type StationPlace } from './stations';
import { createSystems, type System } from './systems';
import { createUnits, type Unit } from './units';
import { createVouchers, type Voucher } from './vouchers';

export type { BadCode } from './codes';
export type { HeldMembership, MembershipOffer } from './memberships';
export type { RentalEntry } from './rentals';
export type { Card, Newcomer, Rider } from './riders';
export type { StationPlace } from './stations';
export type { System } from './systems';
export type { Unit } from './units';

/** Everything the platform knows. Plain records, so that tests can read and change them. */
export type World = {
  riders: Rider[];
  newcomers: Newcomer[];
  /** The codes sent by text message, by `Rider.phone`. */
  smsCodes: Record<string, string>;

  systems: System[];
  stations: StationPlace[];
  units: Unit[];
  badCodes: BadCode[];
  rentals: RentalEntry[];

  memberships: MembershipOffer[];
  heldMemberships: HeldMembership[];
  /** Vouchers that riders can still redeem by typing their code. */
  vouchers: Voucher[];

  /** Older apps must be updated, and apps older than the newest may be. */
  appVersions: { oldestAllowed: string; newest: string };
  /** Numbers the records that are made while the world runs. */
  lastNumber: number;
};

export function createWorld(now: Date): World {
  const riders = createRiders(now);
  const systems = createSystems();
  const units = createUnits();
  return {
    riders,
    newcomers: [],
    smsCodes: {},
    systems,
    stations: createStations(),
    units,
    badCodes: createBadCodes(),
    rentals: createRentals({ riders, systems, units, now }),
    memberships: createMemberships(),
    heldMemberships: createHeldMemberships(now),
    vouchers: createVouchers(),
    appVersions: { oldestAllowed: '0.9.0', newest: '1.0.0' },
    lastNumber: 1_000,
  };
}

export function nextNumber(world: World) {
  return ++world.lastNumber;
}

/** The codes that were sent and not used yet, by `Rider.phone` or e-mail address. */
export function sentCodes({ smsCodes, heldMemberships }: World) {
  const codes = { ...smsCodes };
  for (const { email, emailCode } of heldMemberships) {
    if (email && emailCode) codes[email] = emailCode;
  }
  return codes;
}

/** Finds a rider by their number, with or without its country code. */
export function findByPhone<Person extends Newcomer>(people: Person[], phone: string) {
  const digits = phone.replace(/\D/g, '');
  return people.find(person => [person.phone, person.phoneWithCode].includes(digits));
}

/** The rider whose phone and token these are. */
export function signedInRider(world: World, phone: string, token: string) {
  const rider = findByPhone(world.riders, phone);
  return rider?.token === token ? rider : undefined;
}
