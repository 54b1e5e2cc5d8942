export { EndRental as default } from '@/return/end-rental/EndRental';
