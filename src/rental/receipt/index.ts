export { BottomRateRental } from './BottomRateRental';
export { CustomText } from './CustomText';
export { ReceiptCard } from './ReceiptCard';
export { StillActive, useEndedRental } from './useEndedRental';
