export { routeForIncomingLink as redirectSystemPath } from '@/shell/links/routeForIncomingLink';
