export type { AccuracyMode, PointPreset } from './presets';
export { expectMovement } from './tracking';
export { useBackgroundGeolocation } from './useBackgroundGeolocation';
