import { TRANSIT_TYPE } from '@/services/records';

const bike = require('@/assets/images/bike1.png') as number;
const door = require('@/assets/images/door1.png') as number;

const icons: Record<number, number> = {
  [TRANSIT_TYPE.BIKE_LOCKER]: door,
  [TRANSIT_TYPE.BIKE_ROOM]: door,
  [TRANSIT_TYPE.CAR_SHARE]: require('@/assets/images/rental1.png') as number,
  [TRANSIT_TYPE.SCOOTER]: require('@/assets/images/scooter1.png') as number,
  [TRANSIT_TYPE.KAYAK]: require('@/assets/images/kayak1.png') as number,
  [TRANSIT_TYPE.BUS]: require('@/assets/images/bus1.png') as number,
  [TRANSIT_TYPE.BEACH_CHAIR]: require('@/assets/images/rental2.png') as number,
};

export function getIconFromMobilityType(mobilityType: number | null | undefined) {
  return icons[mobilityType ?? TRANSIT_TYPE.BIKESHARE] ?? bike;
}
