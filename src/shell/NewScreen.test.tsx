import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { ContentToCome, NewScreen } from './NewScreen';

const handleBack = jest.fn();
const handleBuy = jest.fn();
const page = (isLoading: boolean) => (
  <NewScreen>
    <Text onPress={handleBack}>Back</Text>
    {isLoading ? <ContentToCome /> : <Text onPress={handleBuy}>Buy</Text>}
  </NewScreen>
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

  screen.rerender(page(false));
  press('Buy');
  expect(handleBuy).toHaveBeenCalledTimes(1);
  pass(600);
  press('Buy');
  expect(handleBuy).toHaveBeenCalledTimes(2);
});
