import { isNumber } from '@/maps/isNumber';

import { BatteryBadge } from './badges';
import { getStationIconProps } from './getStationIconProps';
import type { MarkerType } from './markerTypes';
import { PinMarker } from './PinMarker';

type HardwareMarkerProps = {
  latitude: number;
  longitude: number;
  hardwareId: string;
  markerType: MarkerType;
  batteryPercent?: number | null;
  onPress?: (hardwareId: string) => void;
};

/** A unit that stands free, outside any station, with its battery level. */
export function HardwareMarkerV2({
  latitude,
  longitude,
  hardwareId,
  markerType,
  batteryPercent,
  onPress,
}: HardwareMarkerProps) {
  const hasBattery = isNumber(batteryPercent);
  return (
    <PinMarker
      latitude={latitude}
      longitude={longitude}
      pin={getStationIconProps(markerType)}
      label={hasBattery ? `${markerType}, battery: ${Math.round(batteryPercent)}%` : markerType}
      badge={hasBattery && <BatteryBadge batteryPercent={batteryPercent} />}
      onPress={onPress && (() => onPress(hardwareId))}
    />
  );
}
