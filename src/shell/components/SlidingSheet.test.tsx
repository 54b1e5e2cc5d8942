import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { SafeAreaProvider, type Metrics } from 'react-native-safe-area-context';

import { DoubleTapGuard } from '../DoubleTapGuard';
import { SlidingSheet } from './SlidingSheet';

/** A phone with three buttons under the app. */
const metrics: Metrics = {
  frame: { x: 0, y: 0, width: 360, height: 640 },
  insets: { top: 24, bottom: 48, left: 0, right: 0 },
};
const onPhone = {
  wrapper: (props: object) => <SafeAreaProvider initialMetrics={metrics} {...props} />,
};

test('a sheet that is opened while it closes stays open', () => {
  jest.useFakeTimers();
  const handleClosed = jest.fn();
  const sheet = (isOpen: boolean) => (
    <SlidingSheet isOpen={isOpen} onRequestClose={() => {}} onClosed={handleClosed}>
      <Text>Chat</Text>
    </SlidingSheet>
  );
  const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

  render(sheet(true), onPhone);
  pass(400);
  screen.rerender(sheet(false));
  pass(200);
  screen.rerender(sheet(true));
  pass(400);
  expect(handleClosed).not.toHaveBeenCalled();
  expect(screen.queryByText('Chat')).not.toBeNull();

  screen.rerender(sheet(false));
  pass(400);
  expect(handleClosed).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Chat')).toBeNull();
});

test('a double tap that opens the sheet presses nothing on it', () => {
  jest.useFakeTimers();
  const handlePress = jest.fn();
  render(
    <SlidingSheet isOpen onRequestClose={() => {}}>
      <Text onPress={handlePress}>Delete</Text>
    </SlidingSheet>,
    onPhone,
  );

  fireEvent.press(screen.getByText('Delete'));
  expect(handlePress).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(400));
  fireEvent.press(screen.getByText('Delete'));
  expect(handlePress).toHaveBeenCalledTimes(1);
});

test('a double tap on a row that closes the sheet presses no other row while that slides away', () => {
  jest.useFakeTimers();
  const handlePress = jest.fn();
  const sheet = (isOpen: boolean) => (
    <SlidingSheet isOpen={isOpen} onRequestClose={() => {}}>
      <Text onPress={handlePress}>Day pass</Text>
    </SlidingSheet>
  );
  render(sheet(true), onPhone);
  act(() => jest.advanceTimersByTime(400));

  screen.rerender(sheet(false));
  fireEvent.press(screen.getByText('Day pass'));
  expect(handlePress).not.toHaveBeenCalled();
});

test('a double tap that closes the sheet presses nothing below it', () => {
  jest.useFakeTimers();
  const handlePress = jest.fn();
  const screenWith = (isOpen: boolean) => (
    <DoubleTapGuard>
      <Text onPress={handlePress}>Rent</Text>
      <SlidingSheet isOpen={isOpen} onRequestClose={() => {}}>
        <Text>Rates</Text>
      </SlidingSheet>
    </DoubleTapGuard>
  );
  render(screenWith(true), onPhone);
  fireEvent(screen.getByText('Rent'), 'startShouldSetResponderCapture');

  screen.rerender(screenWith(false));
  act(() => jest.advanceTimersByTime(400));
  fireEvent.press(screen.getByText('Rent'));
  expect(handlePress).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(400));
  fireEvent.press(screen.getByText('Rent'));
  expect(handlePress).toHaveBeenCalledTimes(1);
});
