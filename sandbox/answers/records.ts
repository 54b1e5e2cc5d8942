import type {
  Hardware,
  HardwareLink,
  PaymentCard,
  Rental,
  RentalHardware,
  RentalHardwareLink,
} from '@/services/records';

import type { Context } from '../context';
import type { Card, RentalEntry, System, Unit, World } from '../world';
import { createBill } from '../world/billing';
import { imageUrl } from '../world/images';
import type { Fleet } from '../world/region';
import type { Parent, Part } from '../world/units';

export function runningRentalOf(unit: Unit, { rentals }: World) {
  return rentals.find(({ unitGid, endedAt }) => unitGid === unit.gid && !endedAt);
}

export function isAvailable(unit: Unit, world: World, { systems }: Fleet) {
  const system = systems.find(({ gid }) => gid === unit.systemGid);
  return !system?.hibernation && !runningRentalOf(unit, world);
}

export function countAvailable(stationGid: string, world: World, fleet: Fleet) {
  const units = fleet.units.filter(unit => unit.stationGid === stationGid);
  return units.filter(unit => isAvailable(unit, world, fleet)).length;
}

export function rentalSeconds({ startedAt, endedAt }: RentalEntry, now: Date) {
  const start = Date.parse(startedAt ?? '');
  const end = endedAt ? Date.parse(endedAt) : now.getTime();
  return Number.isNaN(start) ? 0 : Math.max(0, Math.floor((end - start) / 1_000));
}

/** A rental as the app receives it. The price of a running one is computed up to now. */
export function rentalRecord(rental: RentalEntry, fleet: Fleet, { now }: Context): Rental {
  const unit = fleet.units.find(({ gid }) => gid === rental.unitGid);
  const system = fleet.systems.find(({ gid }) => gid === unit?.systemGid);
  const station = fleet.stations.find(({ gid }) => gid === rental.stationGid);
  const seconds = rentalSeconds(rental, now);
  return {
    id: rental.id,
    old_id: rental.legacyId,
    status: rental.endedAt ? 'completed' : 'active',
    start: {
      time: rental.startedAt,
      ...rental.start,
      station: station && {
        id: station.gid,
        name: station.name,
        latitude: station.lat,
        longitude: station.long,
      },
    },
    end: rental.endedAt ? { time: rental.endedAt } : undefined,
    end_by: rental.endBy,
    duration: seconds,
    rating: rental.rating,
    payment_method_id: rental.cardId,
    hardware: unit && rentalHardware(unit, rental),
    system: system && rentalSystem(system),
    billing: rental.receipt ?? createBill(seconds, rental.pricing),
  };
}

function rentalSystem({ gid, id, gracePeriodSeconds, subject }: System) {
  return {
    id: gid,
    old_id: id,
    grace_period: gracePeriodSeconds,
    logo_url: imageUrl(`${subject}-logo.svg`),
  };
}

function rentalHardware(unit: Unit, { start }: RentalEntry): RentalHardware {
  return {
    id: unit.gid,
    old_id: unit.id,
    number: unit.number,
    display_name: displayName(unit),
    hardware_product_name: unit.productName,
    type_name: unit.typeName,
    mac: unit.mac,
    vendor_id: unit.vendorId,
    last_lat: unit.latitude ?? start.latitude,
    last_lng: unit.longitude ?? start.longitude,
    children: unit.children.map(rentalLink),
    parents: unit.parents.map(parent => ({
      ...rentalLink(parent),
      children: parent.children.map(rentalLink),
    })),
  };
}

export function displayName({ productName, number }: Unit) {
  return `${productName} ${number}`;
}

function rentalLink({ productName, displayName: name, mac, vendorId }: Part): RentalHardwareLink {
  return {
    hardware_product_name: productName,
    display_name: name ?? productName,
    mac,
    vendor_id: vendorId,
  };
}

/** A card as the app receives it: without its `declineCode`, which only a charge reveals. */
export function cardRecord({ id, card }: Card): PaymentCard {
  return { id, card };
}

export function hardwareRecord(unit: Unit, fleet: Fleet, { world }: Context): Hardware {
  const system = fleet.systems.find(({ gid }) => gid === unit.systemGid);
  return {
    id: unit.gid,
    old_id: unit.id,
    number: unit.number,
    hardware_product: { name: unit.productName },
    system_gid: unit.systemGid,
    system: system && { id: system.gid, name: system.name },
    station_gid: unit.stationGid,
    active_rental_id: runningRentalOf(unit, world)?.id,
    mac: unit.mac,
    vendor_id: unit.vendorId,
    children: unit.children.map(hardwareChild),
    parents: unit.parents.map(hardwareParent),
  };
}

/** A parent's product is in another field than a child's. */
function hardwareParent({ productName, mac, vendorId, children }: Parent): HardwareLink {
  return {
    hardware_product: { name: productName },
    mac,
    vendor_id: vendorId,
    children: children.map(hardwareChild),
  };
}

function hardwareChild({ productName, mac, vendorId }: Part): HardwareLink {
  return { hardware_product_name: productName, mac, vendor_id: vendorId };
}
