import {
  formatCents,
  formatCurrency,
  formatDiscounts,
  formatRate,
  formatRateOld,
  formatReturnDateAndTime,
  formatTimeFromSeconds,
  getIntervalInfo,
  getOpeningHours,
  getVoucherDescription,
  secondsToTimeString,
  timeForHumans,
  toTitleCase,
} from '.';

const localTime = (...parts: [number, number, number, number, number]) =>
  new Date(...parts).toISOString();

/** Converts a local time to seconds after midnight UTC, and formats these. */
function clockAt(hour: number, minutes: number) {
  const time = new Date(2026, 11, 18, hour, minutes);
  const seconds = time.getUTCHours() * 3_600 + time.getUTCMinutes() * 60;
  return formatTimeFromSeconds(seconds, time);
}

test.each([
  { rate: {}, pricing: '$ 0.00', overview: '$ 0.00', duration: 'N/A' },
  { rate: { price_per_period: 150 }, pricing: '$ 1.5', overview: '$ 1.50', duration: 'N/A' },
  {
    rate: { price_per_period: 200, period_duration: 3600 },
    pricing: '$ 2',
    overview: '$ 2.00 for 1 hour',
    duration: '1 hour',
  },
  {
    rate: { price_per_period: 100, period_duration: 3600, free_time: 600 },
    pricing: '10 minutes free, then $ 1',
    overview: '10 minutes free, then $ 1.00 for 1 hour',
    duration: '1 hour',
  },
  {
    rate: { price_per_period: 50, base_rate: 100, period_duration: 900 },
    pricing: '$ 1.00 + $ 0.50 per period',
    overview: '$ 1.00 + $ 0.50 per 15 minutes',
    duration: '15 minutes',
  },
  {
    rate: { price_per_period: 50, base_rate: 100, period_duration: 900, free_time: 600 },
    pricing: '10 minutes free, then $ 1.00 + 0.50 per period',
    overview: '10 minutes free, then $ 1.00 + $ 0.50 per 15 minutes',
    duration: '15 minutes',
  },
  // `RATE_DURATIONS` has no name for 90 seconds.
  {
    rate: { price_per_period: 100, period_duration: 90 },
    pricing: '$ 1',
    overview: '$ 1.00 for 1 minute 30 seconds',
    duration: '1 minute 30 seconds',
  },
  // The base rate is paid once.
  {
    rate: { base_rate: 100, period_duration: 900 },
    pricing: '$ 1.00',
    overview: '$ 1.00',
    duration: '15 minutes',
  },
  {
    rate: { base_rate: 100, price_per_period: 4_000 },
    pricing: '$ 1.00 + $ 40.00',
    overview: '$ 1.00 + $ 40.00',
    duration: 'N/A',
  },
  {
    rate: { price_per_period: 1_000, period_duration: 3_600, free_time: 600, currency: 'EUR' },
    pricing: '10 minutes free, then €10',
    overview: '10 minutes free, then €10.00 for 1 hour',
    duration: '1 hour',
  },
  {
    rate: { price_per_period: 40_000, currency: 'JPY' },
    pricing: '¥400',
    overview: '¥400',
    duration: 'N/A',
  },
])('a rate of $rate reads "$pricing" and "$overview"', ({ rate, pricing, overview, duration }) => {
  const formatted = formatRate(rate);
  expect(formatted).toMatchObject(rate);
  expect(formatted.formattedPricing).toBe(pricing);
  expect(formatted.overview).toBe(overview);
  expect(formatted.formattedDuration).toBe(duration);
});

test.each<[text: unknown, expected: unknown]>([
  [timeForHumans(0), 0],
  [timeForHumans(undefined), 0],
  [timeForHumans(90), '1 minute 30 seconds'],
  [timeForHumans(3_660), '1 hour 1 minute'],
  [timeForHumans(2_592_000), '30 days'],
  [timeForHumans(31_536_000 + 2 * 86_400 + 1), '1 year 2 days 1 second'],

  [secondsToTimeString(undefined), '00:00'],
  [secondsToTimeString(59), '00:59'],
  [secondsToTimeString(3_599), '59:59'],
  [secondsToTimeString(3_600), '01:00:00'],
  [secondsToTimeString(360_000), '100:00:00'],

  [getIntervalInfo(31_536_000), { value: 1, units: 'year' }],
  [getIntervalInfo(360 * 86_400), { value: 12, units: 'months' }],
  [getIntervalInfo(2_592_000), { value: 1, units: 'Month' }],
  [getIntervalInfo(2 * 604_800), { value: 2, units: 'weeks' }],
  [getIntervalInfo(5_400), { value: 1.5, units: 'hours' }],

  [formatCurrency(1_234.5, 'USD'), '$1,234.50'],
  [formatCurrency(undefined, undefined), '$0.00'],
  [formatCurrency(3, 'credits'), '3.00 credits'],
  [formatCents(1_260, 'EUR'), '€12.60'],
  [formatRateOld(1, 0.5, 900, 'USD'), '$1.00 + $0.50 / 15 minutes'],
  [formatRateOld(0, 0.5, 900, 'EUR'), '€0.50 / 15 minutes'],
  [formatRateOld(0, 0.5, null, 'USD'), '$0.50'],
  [formatRateOld(0, 0, 900, 'USD'), ''],
  [formatDiscounts(3_600, 10, 2, 'USD'), '+1 hour, -$2.00, -10%'],
  [formatDiscounts(0, 10, 0, 'USD'), '-10%'],
  [formatDiscounts(0, 0, 0, 'USD'), ''],

  [
    getVoucherDescription({ discount_type: 'percent', discount: 15 }),
    'Enjoy 15% off on your rental!',
  ],
  [getVoucherDescription({ type: 'money', discount: 250 }), 'Enjoy $2.50 off on your rental!'],
  [
    getVoucherDescription({ type: 'money', discount: 250 }, 'EUR'),
    'Enjoy €2.50 off on your rental!',
  ],
  [
    getVoucherDescription({ discount_type: 'time', discount: 3_600 }),
    'Enjoy 1 hour free on your rental!',
  ],
  [
    getVoucherDescription({ discount_type: 'time', discount: 1_200 }),
    'Enjoy 0.33 hours free on your rental!',
  ],
  [getVoucherDescription({ discount: 10 }), 'Enjoy a discount on your rental!'],

  [formatReturnDateAndTime(localTime(2025, 2, 3, 0, 5)), 'Return by March 3, 2025 by 12:05 AM.'],
  [formatReturnDateAndTime(localTime(2025, 2, 3, 15, 0)), 'Return by March 3, 2025 by 3 PM.'],
  [
    formatReturnDateAndTime(localTime(2025, 11, 31, 12, 0)),
    'Return by December 31, 2025 by 12 PM.',
  ],
  [clockAt(0, 0), '12 AM'],
  [clockAt(9, 30), '9:30 AM'],
  [clockAt(12, 30), '12:30 PM'],
  [clockAt(21, 5), '9:05 PM'],
  [formatReturnDateAndTime('soon'), 'Return time unavailable'],
  [formatReturnDateAndTime(null), 'Return time unavailable'],

  [toTitleCase('BLE unlock'), 'Ble Unlock'],
  [toTitleCase('Confirm, End'), 'Confirm, End'],
  [toTitleCase('(door is locked)'), '(Door Is Locked)'],
  [toTitleCase('«éléments RENDUS» déjà'), '«Éléments Rendus» Déjà'],
  [toTitleCase(''), undefined],
])('%j is what riders should read: %j', (text, expected) => {
  expect(text).toEqual(expected);
});

test.each([
  { open_time: 50_400, close_time: 0, areSet: true },
  { open_time: 0, close_time: 72_000, areSet: true },
  { open_time: 0, close_time: 0, areSet: false },
  { open_time: 50_400, close_time: null, areSet: false },
])('hours from $open_time to $close_time are set: $areSet', ({ areSet, ...place }) => {
  expect(getOpeningHours(place) !== undefined).toBe(areSet);
});
