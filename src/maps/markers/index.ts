export { HardwareMarkerV2 } from './HardwareMarkerV2';
export { inferDualSystemType, inferMarkerType, type MarkerType } from './markerTypes';
export { StationMarkerV2, type SelectedStation } from './StationMarkerV2';
export { SystemMarkerV2 } from './SystemMarkerV2';
