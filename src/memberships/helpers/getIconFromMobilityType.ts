import { TRANSIT_TYPE } from '@/services/records';

const bike = require('@/package/assets/img/bike1.png') as number;
const door = require('@/package/assets/img/door1.png') as number;

const icons: Record<number, number> = {
  [TRANSIT_TYPE.BIKE_LOCKER]: door,
  [TRANSIT_TYPE.BIKE_ROOM]: door,
  [TRANSIT_TYPE.CAR_SHARE]: require('@/package/assets/img/rental1.png') as number,
  [TRANSIT_TYPE.SCOOTER]: require('@/package/assets/img/scooter1.png') as number,
  [TRANSIT_TYPE.KAYAK]: require('@/package/assets/img/kayak1.png') as number,
  [TRANSIT_TYPE.BUS]: require('@/package/assets/img/bus1.png') as number,
  [TRANSIT_TYPE.BEACH_CHAIR]: require('@/package/assets/img/rental2.png') as number,
};

/** The picture of what a benefit is for; a bike for every kind without one of its own. */
export function getIconFromMobilityType(mobilityType: number | null | undefined) {
  return icons[mobilityType ?? TRANSIT_TYPE.BIKESHARE] ?? bike;
}
