import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';
import Toast from 'react-native-toast-message';

import { useLeaveAfterFailure } from './useLeaveAfterFailure';

jest.mock('expo-router', () => ({ useIsFocused: () => true }));
jest.mock('@/catalogue/locks', () => ({
  lockTraits: {
    omni: { endsRentalIfUnopened: false },
    velkaro: { endsRentalIfUnopened: true },
    axa: { endsRentalIfUnopened: true },
  },
}));
jest.mock('@/services/analytics', () => ({ Analytics: { track() {} } }));
jest.mock('@/services/rental-reports', () => ({
  rentalReports: { async add() {} },
}));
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

test('a locker that may have opened unheard does not end its rental', () => {
  jest.useFakeTimers();
  const show = jest.spyOn(Toast, 'show');
  const failure = { errorType: 'BLUETOOTH_TIMEOUT', message: 'Silent', mayHaveOpened: true };
  renderHook(() => useLeaveAfterFailure(failure, { rentalGid: 'R1', bleHandler: 'velkaro' }));
  act(() => jest.advanceTimersByTime(3_000));
  const text1 = 'You have an active rental';
  expect(show).toHaveBeenLastCalledWith(expect.objectContaining({ text1, text2: 'Silent' }));
});

test('a rider whose lock stayed closed reads that the membership was bought all the same', () => {
  jest.useFakeTimers();
  const show = jest.spyOn(Toast, 'show');
  const failure = { errorType: 'BLUETOOTH_TIMEOUT', message: 'The lock is silent' };
  const started = { rentalGid: 'R1', bleHandler: 'axa', has_joined: true } as const;
  renderHook(() => useLeaveAfterFailure(failure, started));
  const text2 = expect.stringMatching(/won't be charged\.\nThe membership has been purchased\.$/);
  expect(show).toHaveBeenLastCalledWith(expect.objectContaining({ text2 }));
});
