export { findValidIconPlacement, getPolygonBounds } from './geometry';
export { ZoneIcon, ZoneIconComponent } from './ZoneIcon';
export { getZoneColor } from './zoneStyles';
