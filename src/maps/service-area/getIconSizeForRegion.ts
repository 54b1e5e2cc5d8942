import type { Region } from '@/maps/map-view';

/** Icons grow while the rider zooms in, within limits. */
export function getIconSizeForRegion(region: Region | undefined, baseSize = 24) {
  if (!region) return baseSize;
  const size = baseSize / (region.latitudeDelta || 0.01) / 200;
  return Math.round(Math.min(Math.max(size, 16), 28));
}
