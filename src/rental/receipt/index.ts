export { BottomRateRental } from './BottomRateRental';
export { CustomText } from './CustomText';
export { ReceiptCard } from './ReceiptCard';
export { receiptLines } from './receiptLines';
export { useEndedRental } from './useEndedRental';
