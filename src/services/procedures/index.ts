export type * from './contract';
export { fetchFresh } from './fetchFresh';
export { getProcedureClient } from './getProcedureClient';
export {
  activeRentalsInput,
  completedRentalsInput,
  oneRentalInput,
  rentalStatsInput,
  withPartner,
} from './inputs';
export {
  createLaunchCache,
  ProceduresProvider,
  useProcedureClient,
  useProcedures,
} from './ProceduresProvider';
export {
  isConflict,
  isWrongEmailCode,
  readJoinError,
  readProfileError,
  readStartError,
} from './readErrors';
export {
  getGalleryUrls,
  getStationIconUrl,
  useStationBanner,
  useStationGallery,
  useStationIcon,
  useStationImages,
} from './stationImages';
export { useEndRentalMutation } from './useEndRentalMutation';
export { useStartRentalMutation } from './useStartRentalMutation';
