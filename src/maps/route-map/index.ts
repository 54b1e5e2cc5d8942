export { TopHardwareDetailsMap } from './TopHardwareDetailsMap';
