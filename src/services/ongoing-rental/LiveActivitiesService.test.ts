import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { Analytics } from '@/services/analytics';
import { simulatedPhone } from '@/services/phone/simulatedPhone';
import type { Rental } from '@/services/records';

import { liveActivitiesService } from './LiveActivitiesService';
import { useLiveActivities } from './useLiveActivities';

jest.mock('@/services/analytics/Analytics');
jest.mock('@/services/device/device', () => jest.requireActual('@/services/device/device.web'));
jest.mock('@/services/push/notifications', () =>
  jest.requireActual('@/services/push/notifications.web'),
);

const track = jest.spyOn(Analytics, 'track');
const reportError = jest.spyOn(Analytics, 'trackLiveActivityError');

const rental = (id: string, end_by?: string): Rental => ({
  id,
  start: { time: '2025-03-03T10:00:00' },
  end_by,
  hardware: { hardware_product_name: 'kayak', number: 12 },
});
const kayak = rental('R1', '2025-03-03T15:00:00');

const shown = () => simulatedPhone.state.notifications.map(({ id }) => id);

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  simulatedPhone.reset();
});
afterEach(async () => {
  await liveActivitiesService.cleanup();
  jest.useRealTimers();
});

test('a rental has one notification, refreshed with its newest values until it ends', async () => {
  await liveActivitiesService.syncWithActiveRentals([kayak, rental('R2')]);
  expect(simulatedPhone.state.notifications).toEqual([
    expect.objectContaining({
      title: 'Kayak #12',
      body: 'Return by March 3, 2025 by 3 PM.\nStarted at 10:00 AM',
      isLasting: true,
    }),
  ]);

  await liveActivitiesService.syncWithActiveRentals([rental('R1', '2025-03-03T17:00:00')]);
  simulatedPhone.script({ notifications: [] });
  await jest.advanceTimersByTimeAsync(30_000);
  expect(simulatedPhone.state.notifications[0]?.body).toMatch('by 5 PM');

  await liveActivitiesService.syncWithActiveRentals([]);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(shown()).toEqual([]);
});

test('lists of rentals that come during a sync are applied after it', async () => {
  void liveActivitiesService.syncWithActiveRentals([kayak]);
  void liveActivitiesService.syncWithActiveRentals([]);
  await liveActivitiesService.syncWithActiveRentals([rental('R3', '2025-03-03T15:00:00')]);
  expect(shown()).toEqual(['ongoing-rental-R3']);
});

test('a rider who swipes the app away keeps the notification', async () => {
  const { currentState } = AppState;
  const { unmount } = renderHook(() => useLiveActivities([kayak]));
  await act(() => jest.advanceTimersByTimeAsync(0));
  AppState.currentState = 'background';
  unmount();
  AppState.currentState = currentState;
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(shown()).toEqual(['ongoing-rental-R1']);
});

test('a home screen that unmounts leaves the notification to the one that replaces it', async () => {
  const settle = () => act(() => jest.advanceTimersByTimeAsync(0));
  const [old, replacement] = [1, 2].map(() => renderHook(() => useLiveActivities([kayak])));
  await settle();
  old?.unmount();
  await settle();
  expect(shown()).toEqual(['ongoing-rental-R1']);

  replacement?.unmount();
  await settle();
  expect(shown()).toEqual([]);
});

test('a notification that an earlier run of the app has left behind is removed, others stay', async () => {
  const left = { title: '', body: '', data: {} };
  simulatedPhone.script({
    notifications: [
      { ...left, id: 'ongoing-rental-R0' },
      { ...left, id: 'message' },
    ],
  });
  await liveActivitiesService.syncWithActiveRentals([]);
  expect(shown()).toEqual(['message']);

  jest.clearAllMocks();
  await liveActivitiesService.syncWithActiveRentals([]);
  expect(track).not.toHaveBeenCalled();
});

test.each([
  ['an old phone', { apiLevel: 25 }, 'conversion_failed'],
  [
    'a phone that does not allow notifications',
    { permissions: { notifications: 'blocked' as const } },
    'start_failed',
  ],
])('%s shows no notification, and the reason is tracked', async (_, script, errorType) => {
  simulatedPhone.script(script);
  await liveActivitiesService.syncWithActiveRentals([kayak]);
  expect(shown()).toEqual([]);
  expect(reportError.mock.lastCall?.[2]).toBe(errorType);
});
