import type { ZoneType } from '@/services/records';

import type { ZoneSignName } from './ZoneSign';

type ZoneStyle = {
  fill: string;
  stroke: string;
  /** Without it, the badge gets the colour of the stroke. */
  badgeColor?: string;
  sign: ZoneSignName;
};

const styles: Record<ZoneType, ZoneStyle> = {
  system: { fill: '#8BC34A', stroke: '#689F38', sign: 'bicycle' },
  parking: { fill: '#2196F3', stroke: '#1976D2', sign: 'parking' },
  preferred: { fill: '#FFEB3B', stroke: '#FBC02D', sign: 'car' },
  slowzone: { fill: '#FF9800', stroke: '#F57C00', sign: 'warning' },
  restricted: { fill: '#F0A918', stroke: '#F0A916', badgeColor: '#F0A918', sign: 'attention' },
  nogo: { fill: '#F44336', stroke: '#D32F2F', sign: 'cross' },
  deployment: { fill: '#9C27B0', stroke: '#7B1FA2', sign: 'pin' },
};
const otherStyle: ZoneStyle = { fill: '#9E9E9E', stroke: '#757575', sign: 'attention' };

type MaybeZoneType = string | null | undefined;

function styleOf(zoneType: MaybeZoneType) {
  const type = zoneType?.toLowerCase() ?? '';
  return Object.hasOwn(styles, type) ? styles[type as ZoneType] : otherStyle;
}

/** How a zone is drawn on a map; the fill lets the map show through. */
export function getZoneColor(zoneType: MaybeZoneType) {
  const { stroke, fill } = styleOf(zoneType);
  return { stroke, fill: `${fill}26` };
}

export function getZoneBgColor(zoneType: MaybeZoneType) {
  const { badgeColor, stroke } = styleOf(zoneType);
  return badgeColor ?? stroke;
}

export const getZoneSign = (zoneType: MaybeZoneType) => styleOf(zoneType).sign;
