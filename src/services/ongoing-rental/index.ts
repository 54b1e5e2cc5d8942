export { useLiveActivities } from './useLiveActivities';
