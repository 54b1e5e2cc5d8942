export { ConfirmationScreen as default } from '@/return/receipt/ConfirmationScreen';
