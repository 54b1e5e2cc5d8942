import { act, renderHook } from '@testing-library/react-native';

import { announce } from './announce';
import { useAnnounced } from './useAnnounced';

let mockIsInFront = true;
jest.mock('expo-router', () => ({ useIsFocused: () => mockIsInFront }));
jest.mock('./announce', () => ({ announce: jest.fn() }));

test('a text that changes as another screen opens is read when the rider comes back', () => {
  jest.useFakeTimers();
  const heard = jest.mocked(announce).mock.calls;
  const wait = () => act(() => jest.advanceTimersByTime(1_000));
  const screen = renderHook(useAnnounced, { initialProps: ['Check the hull', 'Lock it'] });
  wait();
  expect(heard.splice(0)).toEqual([['Check the hull. Lock it.']]);

  screen.rerender(['Return all items', 'Lock it']);
  mockIsInFront = false;
  screen.rerender(['Return all items', 'Lock it']);
  wait();
  expect(heard).toEqual([]);

  mockIsInFront = true;
  screen.rerender(['Return all items', 'Lock it']);
  wait();
  expect(heard).toEqual([['Return all items.']]);
});
