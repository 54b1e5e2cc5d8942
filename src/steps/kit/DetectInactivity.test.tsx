import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { DetectInactivity } from './DetectInactivity';

const onInactivityDetected = jest.fn();
const onUserActivity = jest.fn();

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});

const page = (isEnabled = true) => (
  <DetectInactivity
    timeoutSeconds={20}
    isEnabled={isEnabled}
    onInactivityDetected={onInactivityDetected}
    onUserActivity={onUserActivity}
  >
    <Text>Steps</Text>
  </DetectInactivity>
);
const touch = () => fireEvent(screen.getByText('Steps'), 'startShouldSetResponderCapture');
const wait = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1_000));

test('a rider who stops touching is noticed once, and again after the next pause', () => {
  const { unmount } = render(page());
  wait(19);
  touch();
  wait(19.9);
  expect(onInactivityDetected).not.toHaveBeenCalled();
  wait(60);
  expect(onInactivityDetected).toHaveBeenCalledTimes(1);

  touch();
  touch();
  expect(onUserActivity).toHaveBeenCalledTimes(1);
  wait(20);
  expect(onInactivityDetected).toHaveBeenCalledTimes(2);

  touch();
  unmount();
  wait(60);
  expect(onInactivityDetected).toHaveBeenCalledTimes(2);
});

test('nothing is noticed while it is switched off', () => {
  const { rerender } = render(page(false));
  touch();
  wait(60);
  expect(onInactivityDetected).not.toHaveBeenCalled();
  rerender(page());
  wait(20);
  expect(onInactivityDetected).toHaveBeenCalledTimes(1);
});
