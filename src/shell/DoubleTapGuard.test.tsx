import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { router, Stack, type Href } from 'expo-router';
import { renderRouter } from 'expo-router/testing-library';
import { Text } from 'react-native';

import { DoubleTapGuard, GuardNextContent, withDoubleTapGuard } from './DoubleTapGuard';

const handleBack = jest.fn();
const handleBuy = jest.fn();
const page = (isLoading: boolean) => (
  <DoubleTapGuard>
    <Text onPress={handleBack}>Back</Text>
    {isLoading ? <GuardNextContent /> : <Text onPress={handleBuy}>Buy</Text>}
  </DoubleTapGuard>
);
const press = (text: string) => fireEvent.press(screen.getByText(text));
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

test('a double tap presses nothing on the screen that it opens, however late that has loaded', () => {
  jest.useFakeTimers();
  const { unmount } = render(page(false));
  press('Buy');
  expect(handleBuy).toHaveBeenCalledTimes(1);
  fireEvent(screen.getByText('Buy'), 'startShouldSetResponderCapture');
  unmount();

  render(page(true));
  press('Back');
  expect(handleBack).not.toHaveBeenCalled();
  pass(600);
  press('Back');
  expect(handleBack).toHaveBeenCalledTimes(1);

  const isKept = () => fireEvent(screen.getByText('Back'), 'startShouldSetResponderCapture');
  expect(isKept()).toBe(false);
  screen.rerender(page(false));
  press('Buy');
  expect(handleBuy).toHaveBeenCalledTimes(1);
  // A slow phone sends the touch nevertheless.
  expect(isKept()).toBe(true);
  pass(600);
  press('Buy');
  expect(handleBuy).toHaveBeenCalledTimes(2);
});

test('a double tap that closes a screen presses nothing on the one below', () => {
  renderRouter({
    _layout: () => <Stack screenLayout={withDoubleTapGuard} />,
    index: () => <Text onPress={handleBuy}>Buy</Text>,
    above: () => <Text onPress={router.back}>Close</Text>,
  });
  act(() => router.push('/above' as Href));
  pass(600);
  handleBuy.mockClear();
  press('Close');
  press('Buy');
  expect(handleBuy).not.toHaveBeenCalled();
  pass(600);
  press('Buy');
  expect(handleBuy).toHaveBeenCalledTimes(1);
});
