import { act, renderHook } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

import { Analytics } from '@/services/analytics';
import { afterOtherPrompts } from '@/services/app-state';

import { useAppLifecycle } from './useAppLifecycle';

const track = jest.spyOn(Analytics, 'track').mockResolvedValue();
const listen = jest.spyOn(AppState, 'addEventListener');

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});

function report(state: AppStateStatus) {
  act(() => listen.mock.calls.forEach(([, onChange]) => onChange(state)));
}

test('leaving and coming back is reported, with the whole seconds away since the last leaving', () => {
  renderHook(() => useAppLifecycle('end_rental', { rental_id: 'R1' }));
  report('active');
  expect(track).not.toHaveBeenCalled();

  report('inactive');
  jest.advanceTimersByTime(1_000);
  report('background');
  jest.advanceTimersByTime(2_500);
  report('active');
  report('active');

  const left = ['App Backgrounded', { screen: 'end_rental', rental_id: 'R1' }];
  expect(track.mock.calls).toEqual([
    left,
    left,
    ['App Foregrounded', { screen: 'end_rental', time_in_background_seconds: 3, rental_id: 'R1' }],
  ]);
});

test('a permission prompt is not reported as leaving the app', async () => {
  renderHook(() => useAppLifecycle('start_rental', { hardware_id: 7 }));
  await afterOtherPrompts(async () => {
    report('inactive');
    report('active');
  });
  expect(track).not.toHaveBeenCalled();
});
