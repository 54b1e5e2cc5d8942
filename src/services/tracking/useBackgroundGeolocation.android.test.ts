import { act, renderHook } from '@testing-library/react-native';
import { DeviceEventEmitter, NativeModules } from 'react-native';

import { useBackgroundGeolocation } from './useBackgroundGeolocation';

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@/services/analytics/Analytics');
jest.mock('@/services/auth', () => ({ useAuth: () => ({ user: { phone: '', userToken: '' } }) }));

test('a build without the geolocation library still shows its screens', () => {
  expect(renderHook(() => useBackgroundGeolocation()).result.current.isTracking).toBe(false);
});

test('a failed reading does not count as the current location', () => {
  const getState = async () => ({ enabled: false });
  NativeModules.RNBackgroundGeolocation = { getState, addListener() {}, removeListeners() {} };
  const { result } = renderHook(() => useBackgroundGeolocation());
  act(() => DeviceEventEmitter.emit('location', { error: 2 }));
  expect(result.current.currentLocation).toBeNull();
});
