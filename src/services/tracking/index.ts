export { finishInBackground } from './finishInBackground';
export { useBackgroundGeolocation } from './useBackgroundGeolocation';
