export { StableBottomSheet } from './StableBottomSheet';
export { StationHardwareSheet } from './StationHardwareSheet';
