export { getIntervalInfo, secondsToTimeString, timeForHumans } from './durations';
export { formatCents, formatCurrency } from './formatCurrency';
export { formatReturnDateAndTime } from './formatReturnDateAndTime';
export { getVoucherDescription } from './getVoucherDescription';
export {
  formatDiscounts,
  formatRate,
  formatRateOld,
  plainPrice,
  RATE_DURATIONS,
  type FormattedRate,
  type ShownRate,
} from './rates';
export { toTitleCase } from './toTitleCase';
