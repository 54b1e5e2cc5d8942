export { ActiveRentalLayout as default } from '@/shell/layouts';
