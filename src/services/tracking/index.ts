export { expectMovement } from './tracking';
export { useBackgroundGeolocation } from './useBackgroundGeolocation';
