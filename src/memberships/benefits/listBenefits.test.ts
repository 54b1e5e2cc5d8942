import type { Perk } from '@/services/records';

import { getIconFromMobilityType } from '../helpers/getIconFromMobilityType';
import { detailWording, joinWording, listBenefits } from './listBenefits';

const cards = (perks: Perk[], wording = detailWording) =>
  listBenefits(perks, wording).map(({ title, subtitle, additionalInfo }) =>
    [title, subtitle, additionalInfo].join(' | '),
  );

test.each<{ perks: Perk[]; shown: string[] }>([
  { perks: [], shown: [] },
  {
    perks: [{ free_time: 7_200, waive_base_rate: true }],
    shown: ['2 hours free daily |  | ', 'No base fare | On all rides | Pay only for usage time'],
  },
  {
    perks: [{ system_name: 'Kayaks', free_time: 60, discount: 12.5 }],
    shown: [
      '1 minute free daily | Kayaks system access | Then standard rates apply',
      '12.5% Discount | Kayaks system access | ',
    ],
  },
  { perks: [{ money_off: 250, currency_code: 'EUR' }], shown: ['$2.50 off (EUR) | Per ride | '] },
  { perks: [{ money_off: 250, currency_code: 'USD' }], shown: ['$2.50 off | Per ride | '] },
  {
    perks: [{ reservation: true, no_flex: true, station_name: 'Pier' }],
    shown: ['Advance reservations | At Pier | Fixed time slots only'],
  },
  // Access is a benefit of its own only for a station, or if no other benefit comes before it.
  {
    perks: [{ discount: 5 }, { station_name: 'Pier', system_name: 'Kayaks' }],
    shown: ['5% Discount | On all rides | ', 'Station access | Pier | Kayaks network'],
  },
  {
    perks: [{ system_name: 'Kayaks', no_flex: true }, { system_name: 'Bikes' }],
    shown: ['System access | Kayaks | Standard hours only'],
  },
  { perks: [{ discount: 5, archived_on: '2024-01-01T00:00:00Z' }], shown: [] },
])('the benefit cards show $shown', ({ perks, shown }) => {
  expect(cards(perks)).toEqual(shown);
});

test('the join screen has its own wording, and pictures of the vehicles', () => {
  const perks: Perk[] = [{ system_name: 'Kayaks', discount: 10, mobility_type: 20 }];
  expect(cards(perks, joinWording)).toEqual(['10% discount | Kayaks system | ']);
  const [benefit] = listBenefits(perks, joinWording);
  expect(benefit?.icon).toBe(getIconFromMobilityType(20));
});
