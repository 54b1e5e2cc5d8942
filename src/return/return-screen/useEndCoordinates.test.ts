import { renderHook } from '@testing-library/react-native';

import { useEndCoordinates } from './useEndCoordinates';

jest.mock('@/services/permissions', () => ({
  ensureRentalPermissions: () => new Promise(() => {}),
}));
jest.mock('@/services/tracking', () => ({ useBackgroundGeolocation: () => ({}) }));
jest.mock('@/steps', () => ({ getEndRentalCoords: jest.fn() }));

test('a location prompt that never answers leaves the place that was checked', async () => {
  jest.useFakeTimers();
  const system = { id: 'S1', use_user_device_gps: true };
  const { result } = renderHook(() => useEndCoordinates('R1', system));
  result.current.handleLocationResolved({ lat: 44.5, lng: -73.2 });

  const place = result.current.findEndCoordinates();
  await jest.advanceTimersByTimeAsync(60_000);
  await expect(place).resolves.toEqual({ lat: 44.5, lng: -73.2 });
});
