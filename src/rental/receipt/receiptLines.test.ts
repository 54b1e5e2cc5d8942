import type { RentalBilling } from '@/services/records';

import { receiptLines } from './receiptLines';

function shownTexts(billing: RentalBilling): Record<string, string | undefined> {
  const { lines, total, note } = receiptLines({ id: 'R1', duration: 3_600, billing });
  return {
    ...Object.fromEntries(lines.map(({ label, value }) => [label, value])),
    total: total + note,
  };
}

test('a receipt lists the price, the rate and the tax in the currency of the rental', () => {
  const billing: RentalBilling = {
    currency: 'EUR',
    usage_sub_total: 1_050,
    tax_amount: 210,
    tax_rate: 20,
    total: 1_260,
    rate: { base: 100, price_per_period: 50, period_duration: 900 },
  };
  expect(shownTexts(billing)).toEqual({
    'Activity:': 'rental',
    'Duration:': '01:00:00',
    'Usage subtotal:': '€10.50',
    'Rate:': '€1.00 + €0.50 / 15 minutes',
    'Tax:': '€2.10 (20%)',
    total: '€12.60',
  });
});

test.each<[RentalBilling['perk'], string]>([
  [{ free_time: 3_600, discount: 10 }, '+1 hour, -10%'],
  [{ money_off: 250, waive_base_rate: true }, '-$2.50, waived base rate'],
  [{ waive_base_rate: true }, 'waived base rate'],
])('the membership %j reads "%s"', (perk, text) => {
  const lines = shownTexts({
    perk,
    rate: { base: 100, price_per_period: 50, period_duration: 60 },
  });
  expect(lines['Membership:']).toBe(text);
  expect(lines['Rate:']).toBe(`${perk?.waive_base_rate ? '' : '$1.00 + '}$0.50 / 1 minute`);
});

test.each<[RentalBilling['coupon'], string | undefined]>([
  [{ discount_type: 'money', discount: 300, money_off: 300 }, '-$3.00'],
  [{ type: 'money', discount: 300 }, '-$3.00'],
  [{ discount_type: 'time', discount: 1_800, free_time: 1_800 }, '+30 minutes'],
  [{ discount_type: 'percent', type: 'money', discount: 25 }, '-25%'],
  [{ discount: 25 }, '-25%'],
  [null, undefined],
])('the voucher %j reads "%s"', (coupon, text) => {
  expect(shownTexts({ coupon })['Voucher:']).toBe(text);
});

test.each<[RentalBilling, string]>([
  [{ pending_charge: { pending: true }, void_charge: true }, '$0.00 (Pending)'],
  [{ pending_charge: { pending: false }, void_charge: { by: 'Ann' } }, '$0.00\n(voided by admin)'],
])('the total of %j reads %j', (billing, total) => {
  expect(shownTexts(billing).total).toBe(total);
});

test.each<[RentalBilling, string]>([
  [{ tax_amount: 0, tax_rate: 0 }, '$0.00 (0%)'],
  [{ tax_amount: 50 }, '$0.50'],
  // The server may send a text instead of a number, even an empty one.
  [{ tax_amount: 50, tax_rate: '' as never }, '$0.50'],
  [{ tax_amount: 50, tax_rate: '8.875' as never }, '$0.50 (8.875%)'],
])('the tax of %j reads "%s"', (billing, text) => {
  expect(shownTexts(billing)['Tax:']).toBe(text);
});

test('the receipt of a rental that could not be loaded shows no price, not a price of 0', () => {
  expect(receiptLines(undefined).total).toBe('–');
});
