export { liveActivitiesService } from './LiveActivitiesService';
export { useLiveActivities } from './useLiveActivities';
