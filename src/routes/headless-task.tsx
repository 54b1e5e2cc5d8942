import '@/services/tracking/registerHeadlessTask';

export { GoToStart as default } from '@/shell/GoToStart';
