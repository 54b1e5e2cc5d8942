export type { PermissionResult } from './locationAccess';
export {
  checkLocationPermission,
  ensureExactPosition,
  ensureRentalPermissions,
  requestLocationPermission,
} from './locationPermission';
