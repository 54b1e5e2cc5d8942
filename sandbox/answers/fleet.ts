import type { RentalSystem } from '@/services/records';

import type { RiderContext } from '../context';
import type { System } from '../world';
import { imageUrl } from '../world/images';
import { type Fleet, fleetFor } from '../world/region';
import type { QueriesNamed } from './answers.types';
import { findOrRefuse } from './find';
import { countAvailable, hardwareRecord, isAvailable } from './records';

export const fleetQueries: QueriesNamed<
  | 'hardware'
  | 'allHardware'
  | 'freeRoamHardware'
  | 'tutorialByHardware'
  | 'stationIcon'
  | 'stationGallery'
  | 'stationBanner'
  | 'stationImages'
  | 'locationGpsList'
  | 'getSystem'
  | 'getSystemRates'
  | 'systemVexoStatus'
  | 'systemTos'
> = {
  hardware({ params }, context) {
    const fleet = fleetFor(context.user, context.world);
    const units = fleet.units.filter(({ gid }) => params.hardware_id.includes(gid));
    return { data: units.map(unit => hardwareRecord(unit, fleet, context)) };
  },

  allHardware({ params }, { world, user }) {
    const fleet = fleetFor(user, world);
    const units = fleet.units
      .filter(unit => unit.stationGid === params.location_id && isAvailable(unit, world, fleet))
      .sort((a, b) => a.number - b.number);
    return {
      data: units.map(({ gid, number, productName, typeName, batteryPercent }) => ({
        id: gid,
        number,
        availability: true,
        hardware_product: { name: productName },
        hardware_type: { name: typeName },
        cached_battery_percent: batteryPercent,
      })),
    };
  },

  freeRoamHardware({ region }, { world, user }) {
    const fleet = fleetFor(user, world);
    return fleet.units
      .filter(unit => {
        const { latitude = NaN, longitude = NaN } = unit;
        const isInView =
          Math.abs(latitude - region.latitude) <= region.latitudeDelta / 2 &&
          Math.abs(longitude - region.longitude) <= region.longitudeDelta / 2;
        return isInView && !unit.stationGid && isAvailable(unit, world, fleet);
      })
      .map(({ gid, latitude, longitude, productName, typeName, batteryPercent }) => ({
        id: gid,
        lat: latitude,
        long: longitude,
        hardware_product_name: productName,
        type_name: typeName,
        battery_percent: batteryPercent,
      }));
  },

  tutorialByHardware({ hardware_id }, { world, user }) {
    const { units, systems } = fleetFor(user, world);
    const unit = findOrRefuse(units, 'hardware', ({ gid }) => gid === hardware_id);
    return systems.find(({ gid }) => gid === unit.systemGid)?.tutorial ?? [];
  },

  stationIcon({ stationId }, { world, user }) {
    const { pictureCount, subject } = findStationPictures(stationId, fleetFor(user, world));
    return pictureCount ? { url: imageUrl(`${subject}-icon.svg`) } : {};
  },

  stationGallery: listStationPhotos,
  stationImages: listStationPhotos,

  stationBanner({ stationId }, { world, user }) {
    const { pictureCount, subject } = findStationPictures(stationId, fleetFor(user, world));
    return pictureCount ? { url: imageUrl(`${subject}-banner.svg`) } : {};
  },

  locationGpsList({ system_id }, { world, user }) {
    const fleet = fleetFor(user, world);
    const system = findOrRefuse(fleet.systems, 'system', ({ gid }) => gid === system_id);
    const stations = fleet.stations.filter(({ system_gid }) => system_gid === system.gid);
    return {
      zones: system.zones,
      locations: stations.flatMap(({ gid, id, name, lat, long, radius, hardware_type_name }) =>
        lat == null || long == null
          ? []
          : {
              id,
              name,
              latitude: lat,
              longitude: long,
              radius,
              available: countAvailable(gid, world, fleet),
              hardwareTypeName: hardware_type_name,
            },
      ),
    };
  },

  getSystem({ system_id }, { world, user }) {
    const { systems, units } = fleetFor(user, world);
    const system = findOrRefuse(systems, 'system', ({ gid }) => gid === system_id);
    const lastRental = world.rentals.findLast(
      ({ riderId, unitGid }) =>
        riderId === user.id && units.find(({ gid }) => gid === unitGid)?.systemGid === system.gid,
    );
    return {
      ...pickSettings(system),
      last_perk_id: lastRental?.perkId,
      last_coupon_id: lastRental?.pricing.coupon?.id,
    };
  },

  getSystemRates: ({ system_id }, { world, user }) =>
    findOrRefuse(fleetFor(user, world).systems, 'system', ({ gid }) => gid === system_id).rates,

  systemVexoStatus: ({ system_gid }, { world, user }) =>
    findOrRefuse(fleetFor(user, world).systems, 'system', ({ gid }) => gid === system_gid)
      .isMembersOnly,

  systemTos: ({ system_id }, { world, user }) =>
    findOrRefuse(
      fleetFor(user, world).systems,
      'system',
      ({ id }) => String(id) === String(system_id),
    ).termsHtml,
};

/** The fields that `getSystem` returns. Others, such as the rates, have procedures of their own. */
const settingNames = [
  'id',
  'gid',
  'use_user_device_gps',
  'enable_photo_end_rental',
  'hasRates',
  'billing',
  'allow_rental_without_card',
  'requireCreditCard',
  'use_dynamic_pricing',
  'always_show_rental_tutorial',
  'credit_card_hold',
  'operating_hours',
  'open_time',
  'close_time',
  'maxOpenRentals',
] satisfies (keyof RentalSystem)[];

function pickSettings(system: System): RentalSystem {
  return Object.fromEntries(settingNames.map(name => [name, system[name]]));
}

function listStationPhotos({ stationId }: { stationId: string }, { world, user }: RiderContext) {
  const { pictureCount, subject } = findStationPictures(stationId, fleetFor(user, world));
  return Array.from({ length: pictureCount }, (_, index) => ({
    url: imageUrl(`${subject}-photo-${index + 1}.svg`),
  }));
}

function findStationPictures(stationGid: string, { stations, systems }: Fleet) {
  const station = findOrRefuse(stations, 'station', ({ gid }) => gid === stationGid);
  const { subject } = findOrRefuse(systems, 'system', ({ gid }) => gid === station.system_gid);
  return { pictureCount: station.pictureCount, subject };
}
