export { formatClock, formatTimeFromSeconds, todayAt } from './clock';
export { getIntervalInfo, secondsToTimeString, timeForHumans } from './durations';
export { formatCents, formatCurrency } from './formatCurrency';
export { formatReturnDateAndTime } from './formatReturnDateAndTime';
export { getVoucherDescription } from './getVoucherDescription';
export { formatOpeningHours, getOpeningHours, type OpeningHours } from './openingHours';
export {
  formatDiscounts,
  formatRate,
  formatRateOld,
  RATE_DURATIONS,
  type FormattedRate,
  type ShownRate,
} from './rates';
export { toTitleCase } from './toTitleCase';
export { formatUnitName } from './formatUnitName';
