export { stayAwakeFor } from './stayAwakeFor';
export { expectMovement } from './tracking';
export { useBackgroundGeolocation } from './useBackgroundGeolocation';
