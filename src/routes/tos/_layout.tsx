export { BackButtonLayout as default } from '@/shell/layouts';
