export { StartRentalCheck as default } from '@/reports/start-check/StartRentalCheck';
