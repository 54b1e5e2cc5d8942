export { finishInBackground } from './finishInBackground';
export { markRiderAsMoving } from './tracking';
export { useBackgroundGeolocation } from './useBackgroundGeolocation';
