export { LocationPermissionModal } from './LocationPermissionModal';
export { openLocationSettings } from './openLocationSettings';
