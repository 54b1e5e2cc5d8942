export type { PermissionResult } from './locationAccess';
export {
  checkLocationPermission,
  ensureRentalPermissions,
  requestLocationPermission,
} from './locationPermission';
