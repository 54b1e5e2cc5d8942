import { renderHook } from '@testing-library/react-native';

import { useEndCoordinates } from './useEndCoordinates';

jest.mock('@/services/permissions', () => ({
  ensureRentalPermissions: () => new Promise(() => {}),
}));
jest.mock('@/services/tracking', () => ({ useBackgroundGeolocation: () => ({}) }));
jest.mock('@/steps', () => ({ getEndRentalCoords: jest.fn() }));

test('if the location prompt is never answered, the rental ends where the location step was done', async () => {
  jest.useFakeTimers();
  const system = { id: 'S1', use_user_device_gps: true };
  const { result } = renderHook(() => useEndCoordinates('R1', system));
  result.current.handleLocationResolved({ lat: 44.5, lng: -73.2 });

  const coordinates = result.current.findEndCoordinates();
  await jest.advanceTimersByTimeAsync(60_000);
  await expect(coordinates).resolves.toEqual({ lat: 44.5, lng: -73.2 });
});
