export type { AccuracyMode, PointPreset } from './presets';
export { useBackgroundGeolocation } from './useBackgroundGeolocation';
