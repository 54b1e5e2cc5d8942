import { MOBILITY_TYPE } from '@/services/records';

const bike = require('@/assets/images/bike1.png') as number;
const door = require('@/assets/images/door1.png') as number;

const icons: Record<number, number> = {
  [MOBILITY_TYPE.BIKE_LOCKER]: door,
  [MOBILITY_TYPE.BIKE_ROOM]: door,
  [MOBILITY_TYPE.CAR_SHARE]: require('@/assets/images/rental1.png') as number,
  [MOBILITY_TYPE.SCOOTER]: require('@/assets/images/scooter1.png') as number,
  [MOBILITY_TYPE.KAYAK]: require('@/assets/images/kayak1.png') as number,
  [MOBILITY_TYPE.BUS]: require('@/assets/images/bus1.png') as number,
  [MOBILITY_TYPE.BEACH_CHAIR]: require('@/assets/images/rental2.png') as number,
};

export function getIconFromMobilityType(mobilityType: number | null | undefined) {
  return icons[mobilityType ?? MOBILITY_TYPE.BIKESHARE] ?? bike;
}
