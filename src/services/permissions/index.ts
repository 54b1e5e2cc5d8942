export {
  checkLocationPermission,
  ensureExactPosition,
  ensureRentalPermissions,
  requestLocationPermission,
} from './locationPermission';
export type { PermissionResult } from './permissionResult';
