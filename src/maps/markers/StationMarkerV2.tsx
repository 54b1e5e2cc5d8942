import { StyleSheet } from 'react-native';

import { isNumber } from '@/maps/isNumber';
import type { Station } from '@/services/records';

import { IconBadge } from './badges';
import { getStationIconProps } from './getStationIconProps';
import type { MarkerType } from './markerTypes';
import { PinMarker } from './PinMarker';

/** The station, or the group of stations, that the rider has pressed. */
export type SelectedStation = Pick<Station, 'open_time' | 'close_time' | 'systemName' | 'name'> & {
  gid: string;
  isStationGroup?: boolean;
  stations?: Station[];
};

type StationMarkerProps = {
  latitude: number;
  longitude: number;
  markerType: MarkerType;
  stationId: string;
  numModules?: number | null;
  openTime?: number | null;
  closeTime?: number | null;
  systemName?: string | null;
  stationName?: string | null;
  isStationGroup?: boolean;
  stations?: Station[];
  onPress?: (station: SelectedStation) => void;
};

export function StationMarkerV2({
  latitude,
  longitude,
  markerType,
  stationId,
  numModules,
  openTime,
  closeTime,
  systemName,
  stationName,
  isStationGroup,
  stations,
  onPress,
}: StationMarkerProps) {
  const pin = getStationIconProps(markerType, numModules);
  const name = stationName || 'Station';
  const selectStation = () =>
    onPress?.({
      gid: stationId,
      open_time: openTime,
      close_time: closeTime,
      systemName,
      name: stationName,
      isStationGroup,
      stations,
    });

  return (
    <PinMarker
      latitude={latitude}
      longitude={longitude}
      pin={pin}
      label={isNumber(numModules) ? `${name}, units: ${numModules}` : name}
      badge={<IconBadge badge={pin.badge} type="station" />}
      // Above free units, which would otherwise catch its presses.
      zIndex={1}
      style={styles.roomForBadge}
      onPress={onPress && selectStation}
    />
  );
}

const styles = StyleSheet.create({
  // Android cuts off what lies outside a marker. The same padding on both sides keeps the pin's tip centred.
  roomForBadge: { paddingTop: 8, paddingHorizontal: 8 },
});
