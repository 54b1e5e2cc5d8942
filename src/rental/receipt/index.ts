export { BottomRateRental } from './BottomRateRental';
export { CustomText } from './CustomText';
export { ReceiptCard } from './ReceiptCard';
export { receiptLines } from './receiptLines';
export { StillActive, useEndedRental } from './useEndedRental';
