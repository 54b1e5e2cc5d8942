import { renderHook } from '@testing-library/react-native';

import { useEndCoordinates } from './useEndCoordinates';

jest.mock('@/services/permissions', () => ({
  ensureRentalPermissions: () => new Promise(() => {}),
}));
jest.mock('@/services/tracking', () => ({ useBackgroundGeolocation: () => ({}) }));
jest.mock('@/steps', () => ({ getEndRentalCoords: jest.fn() }));

test('a rider who never answers the location prompt ends the rental where the location step found them', async () => {
  jest.useFakeTimers();
  const system = { id: 'S1', use_user_device_gps: true };
  const { result } = renderHook(() => useEndCoordinates('R1', system));
  result.current.handleLocationResolved({ lat: 44.5, lng: -73.2 });

  const coordinates = result.current.findEndCoordinates();
  await jest.advanceTimersByTimeAsync(60_000);
  await expect(coordinates).resolves.toEqual({ lat: 44.5, lng: -73.2 });
});
