import { getPushTarget } from './getPushTarget';

const activeRental = '/rentalDetails/active/R1?fromNotification=true';
const returnSoon = { aps: { category: 'rental_end_by' }, data: { rental: { id: 'R1' } } };

test.each([
  ['a reminder to return', { payload: returnSoon }, activeRental],
  ['the same as JSON text', { payload: JSON.stringify(returnSoon) }, activeRental],
  [
    'the same with JSON text inside',
    { payload: { ...returnSoon, data: JSON.stringify(returnSoon.data) } },
    activeRental,
  ],
  [
    'a reminder without a rental',
    { payload: { ...returnSoon, data: {} }, route: '/wallet' },
    '/wallet',
  ],
  ['a route', { route: '/rentalReceipt/R1?from=12:30' }, '/rentalReceipt/R1?from=12:30'],
  ['a route without a slash', { route: '(dashboard)/map' }, '(dashboard)/map'],
  ['the home', { route: '/' }, '/'],
  ['a web page', { route: 'https://example.com' }, undefined],
  ['a web page without a scheme', { route: '//example.com' }, undefined],
  ['another app', { route: 'tel:112' }, undefined],
  ['text that is no JSON', { payload: '{' }, undefined],
  ['nothing to open', {}, undefined],
])('a tap on a message with %s', (_, message, target) => {
  expect(getPushTarget(message)).toEqual(target);
});
