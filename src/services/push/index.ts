export { NotificationHandler } from './NotificationHandler';
