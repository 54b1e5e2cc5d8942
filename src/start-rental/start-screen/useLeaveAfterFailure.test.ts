import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';
import Toast from 'react-native-toast-message';

import { useLeaveAfterFailure } from './useLeaveAfterFailure';

jest.mock('expo-router', () => ({ useIsFocused: () => true }));
jest.mock('@/catalogue/locks', () => ({ lockTraits: { omni: { endsRentalIfUnopened: false } } }));
jest.mock('@/services/analytics', () => ({}));
jest.mock('@/services/rental-reports', () => ({ isRecent: () => true }));
jest.mock('@/shell/goHome', () => ({ goHome: jest.fn() }));

test('a rider who comes back from another app reads that a rental runs, and why its lock is closed', () => {
  jest.useFakeTimers();
  const show = jest.spyOn(Toast, 'show');
  AppState.currentState = 'background';
  const failure = { errorType: 'BLUETOOTH_TIMEOUT', message: 'The lock is silent' };
  renderHook(() => useLeaveAfterFailure(failure, { rentalGid: 'R1', bleHandler: 'omni' }));
  act(() => jest.advanceTimersByTime(3_000));

  const waiting = { text1: 'You have an active rental', text2: failure.message, autoHide: false };
  expect(show).toHaveBeenLastCalledWith(expect.objectContaining(waiting));
});
