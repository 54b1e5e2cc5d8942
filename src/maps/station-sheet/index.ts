export { StationHardwareSheet } from './StationHardwareSheet';
