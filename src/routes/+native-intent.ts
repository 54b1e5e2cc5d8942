export { openFromOutside as redirectSystemPath } from '@/shell/links/openFromOutside';
