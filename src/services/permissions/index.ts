export type { PermissionResult } from './locationAccess';
export {
  checkLocationPermission,
  ensureRentalPermissions,
  openLocationSettings,
  requestLocationPermission,
} from './locationPermission';
export { LocationPermissionModal } from './LocationPermissionModal';
