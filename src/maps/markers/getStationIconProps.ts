import type MaterialIcons from '@expo/vector-icons/MaterialIcons';

import type { MarkerType, PinKind } from './markerTypes';

type Pin = {
  imageSource: number;
  /** Drawn over the image. */
  iconName?: keyof typeof MaterialIcons.glyphMap;
};

const pedalBike: Pin = { imageSource: require('@/assets/images/locationPins/pedal-bike.png') };
const locker: Pin = { imageSource: require('@/assets/images/locationPins/bike-locker.png') };
const blankPin: Pin = {
  imageSource: require('@/assets/images/locationPins/parking-green-template.png'),
};

const pins: Record<PinKind, Pin> = {
  bike: pedalBike,
  'e-bike': { imageSource: require('@/assets/images/locationPins/electric-bike.png') },
  locker,
  rack: locker,
  'bike room': locker,
  scooter: { imageSource: require('@/assets/images/locationPins/scooter-v2.png') },
  kayak: { imageSource: require('@/assets/images/locationPins/kayak.png') },
  'beach chair': { imageSource: require('@/assets/images/locationPins/recreational-locker.png') },
  'dual-system-bike': {
    imageSource: require('@/assets/images/locationPins/dual-system-pedal-bike.png'),
  },
  'dual-system-e-bike': {
    imageSource: require('@/assets/images/locationPins/dual-system-electric-bike.png'),
  },
  IoT: { ...blankPin, iconName: 'wifi-tethering' },
  tracker: { ...blankPin, iconName: 'gps-fixed' },
};

export function getStationIconProps(markerType: MarkerType, count?: number | null) {
  const pin = Object.hasOwn(pins, markerType) ? pins[markerType as PinKind] : pedalBike;
  return {
    ...pin,
    iconFamily: 'MaterialIcons',
    /** The image itself shows the symbol. */
    isIntegrated: !pin.iconName,
    badge: { count },
  };
}

export type StationIconProps = ReturnType<typeof getStationIconProps>;
