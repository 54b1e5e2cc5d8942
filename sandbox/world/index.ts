import { type BadCode, createBadCodes } from './badCodes';
import {
  createHeldMemberships,
  createMemberships,
  type HeldMembership,
  type MembershipOffer,
} from './memberships';
import { createRentals, type RentalEntry } from './rentals';
import { createRiders, type Newcomer, type Rider } from './riders';
import { createStations, type StationEntry } from './stations';
import { createSystems, type System } from './systems';
import { createUnits, type Unit } from './units';
import { createVouchers, type Voucher } from './vouchers';

export type { BadCode } from './badCodes';
export type { HeldMembership, MembershipOffer } from './memberships';
export type { RentalEntry } from './rentals';
export type { Card, Newcomer, Rider } from './riders';
export type { StationEntry } from './stations';
export type { System } from './systems';
export type { Unit } from './units';

/** All data of the platform, as plain records that tests can read and change. */
export type World = {
  riders: Rider[];
  newcomers: Newcomer[];
  /** The SMS codes that were sent and not used yet, by `Rider.phone`. */
  smsCodes: Record<string, string>;

  systems: System[];
  stations: StationEntry[];
  units: Unit[];
  badCodes: BadCode[];
  rentals: RentalEntry[];

  memberships: MembershipOffer[];
  heldMemberships: HeldMembership[];
  /** Vouchers that riders can still redeem by typing their code. */
  vouchers: Voucher[];

  /** Apps older than `oldestAllowed` must be updated; others older than `newest` can be. */
  appVersions: { oldestAllowed: string; newest: string };
  /** The number of the latest record, from which `nextNumber` counts on. */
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

/** All codes that were sent and not used yet, by `Rider.phone` or e-mail address. */
export function sentCodes({ smsCodes, heldMemberships }: World) {
  const codes = { ...smsCodes };
  for (const { email, emailCode } of heldMemberships) {
    if (email && emailCode) codes[email] = emailCode;
  }
  return codes;
}

/** Finds a person by phone number, with or without the country code. */
export function findByPhone<Person extends Newcomer>(people: Person[], phone: string) {
  const digits = phone.replace(/\D/g, '');
  return people.find(person => [person.phone, person.phoneWithCode].includes(digits));
}

/** Finds the rider with this phone number, if the token is theirs. */
export function findSignedInRider(world: World, phone: string, token: string) {
  const rider = findByPhone(world.riders, phone);
  return rider?.token === token ? rider : undefined;
}
