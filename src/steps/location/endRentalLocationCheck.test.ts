import { simulatedPhone } from '@/services/phone/simulatedPhone';
import { position } from '@/services/position';

import { endRentalLocationCheck, getEndRentalCoords } from './endRentalLocationCheck';

jest.mock('@/services/position', () => jest.requireActual('@/services/position/position.web'));
jest.mock('@/services/analytics', () => ({
  Analytics: { track: jest.fn() },
  failureText: String,
}));
const mockCheck = jest.fn((..._request: unknown[]) => Promise.resolve({ error_message: '' }));
jest.mock('@/services/rest', () => ({
  checkReturnLocation: (...request: unknown[]) => mockCheck(...request),
}));

const here = { latitude: 44.5, longitude: -73.2 };

beforeEach(() => {
  jest.useFakeTimers();
  simulatedPhone.reset();
  mockCheck.mockClear();
});
afterEach(() => jest.useRealTimers());

test('a phone that finds no exact position is asked for a rough one', async () => {
  const ask = jest.spyOn(position, 'current');
  simulatedPhone.script({ positions: ['silent', { ...here, accuracy: 200 }] });
  const check = endRentalLocationCheck('555', 'token', 'R1', 'en');
  await jest.advanceTimersByTimeAsync(15_000);
  await expect(check).resolves.toEqual({ error_message: '', isRough: true });
  expect(ask).toHaveBeenLastCalledWith('Balanced');
  expect(mockCheck).toHaveBeenCalledWith('555', 'token', 'R1', expect.objectContaining(here), 'en');
});

test('without any position the check ends, and nothing is sent', async () => {
  simulatedPhone.script({ positions: ['silent'] });
  const check = endRentalLocationCheck('555', 'token', 'R1', 'en');
  const outcome = expect(check).rejects.toThrow('Unable to obtain GPS location');
  await jest.advanceTimersByTimeAsync(30_000);
  await outcome;
  expect(mockCheck).not.toHaveBeenCalled();
});

test.each([
  ['the last known position', { ...here, accuracy: 5 }, { lat: 44.5, lng: -73.2 }],
  ['no position', null, null],
])('the end of a rental waits 8 seconds at most and then takes %s', async (_, known, coords) => {
  simulatedPhone.script({ positions: ['silent'], lastKnownPosition: known });
  const found = getEndRentalCoords();
  await jest.advanceTimersByTimeAsync(8_000);
  await expect(found).resolves.toEqual(coords);
});
