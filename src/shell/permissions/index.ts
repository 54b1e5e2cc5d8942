export { BluetoothPermissionModal } from './BluetoothPermissionModal';
export { LocationPermissionModal } from './LocationPermissionModal';
export { openLocationSettings } from './openLocationSettings';
