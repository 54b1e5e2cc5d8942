import { createCountry, findCountries } from './countries';
import { editPhone } from './editPhone';
import { numberToSend } from './phoneEntry';

const type = (cca2: Parameters<typeof createCountry>[0], ...texts: string[]) =>
  texts.reduce(editPhone, { country: createCountry(cca2), text: '' });

test.each([
  { in: 'US', typed: ['8025550101'], shows: '802 555 0101', sends: ['8025550101', '1'] },
  { in: 'US', typed: ['(802) 555-01'], shows: '802 555 01', sends: ['80255501', '1'] },
  { in: 'US', typed: ['٨٠٢٥٥٥٠١٠١'], shows: '802 555 0101', sends: ['8025550101', '1'] },
  { in: 'US', typed: ['1 (802) 555-0101'], shows: '1 802 555 0101', sends: ['8025550101', '1'] },
  { in: 'US', typed: ['802', '802۵'], shows: '802 5', sends: ['8025', '1'] },
  { in: 'GB', typed: ['7700 900123'], shows: '7700 900123', sends: ['7700900123', '44'] },
  { in: 'GB', typed: ['07700900123'], shows: '07700 900123', sends: ['07700900123', '44'] },
  { in: 'US', typed: ['+', '+4', '+44', '7', '77'], shows: '77', sends: ['77', '44'] },
  { in: 'US', typed: ['0049 17'], shows: '17', sends: ['17', '49'] },
  { in: 'ES', typed: ['600123456', '00 123 456'], shows: '00 123 456', sends: ['00123456', '34'] },
  { in: 'FR', typed: ['0345678', '003 45 67 8'], shows: '003 45 67 8', sends: ['00345678', '33'] },
  {
    in: 'US',
    typed: ['8025550101', '0033612345678'],
    shows: '6 12 34 56 78',
    sends: ['612345678', '33'],
  },
  { in: 'KY', typed: ['+1 802 555 0101'], shows: '8025550101', sends: ['8025550101', '1'] },
  { in: 'DE', typed: ['+1 802-555-0101'], shows: '802 555 0101', sends: ['8025550101', '1'] },
  { in: 'US', typed: ['\u202d+44 77\u202c'], shows: '77', sends: ['77', '44'] },
  { in: 'KY', typed: ['9161234'], shows: '916 1234', sends: ['3459161234', '1'] },
  { in: 'KY', typed: ['3459161234'], shows: '3459161234', sends: ['3459161234', '1'] },
  { in: 'SX', typed: ['520 1234'], shows: '520 1234', sends: ['7215201234', '1'] },
  // A digit taken out of the middle leaves the cursor where it was, so nothing moves.
  {
    in: 'US',
    typed: ['8025550101', '802 55 0101'],
    shows: '802 55 0101',
    sends: ['802550101', '1'],
  },
] as const)(
  'with the country $in, typing $typed shows $shows and sends $sends',
  ({ in: cca2, typed, shows, sends }) => {
    const entry = type(cca2, ...typed);
    expect(entry.text).toBe(shows);
    expect(Object.values(numberToSend(entry))).toEqual(sends);
  },
);

test.each([
  { typed: '+4', country: 'CA' },
  { typed: '+44', country: 'GB' },
  { typed: '+1', country: 'CA' },
  { typed: '+7', country: 'RU' },
])('a number that begins with $typed is from $country', ({ typed, country }) => {
  expect(type('CA', typed).country.cca2).toBe(country);
});

test.each([
  { typed: 'us', first: 'US' },
  { typed: 'USA', first: 'US' },
  { typed: 'uk', first: 'GB' },
  { typed: 'ukr', first: 'UA' },
  { typed: 'united s', first: 'US' },
  { typed: "cote d'i", first: 'CI' },
  { typed: '+49', first: 'DE' },
  { typed: '٤٩', first: 'DE' },
  { typed: 'britain', first: undefined },
  { typed: 'kingdom', first: 'GB' },
])('looking for "$typed" finds $first first', ({ typed, first }) => {
  expect(findCountries(typed)[0]?.cca2).toBe(first);
});
