import { act, render, screen, within } from '@testing-library/react-native';
import { AppState, View } from 'react-native';
import { SafeAreaProvider, type Metrics } from 'react-native-safe-area-context';

import { showToast } from './toast';
import ToastHost from './ToastHost';

const phone: Metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 59, right: 0, bottom: 34, left: 0 },
};
const app = (isModalOpen: boolean) => (
  <SafeAreaProvider initialMetrics={phone}>
    {isModalOpen && (
      <View testID="modal">
        <ToastHost />
      </View>
    )}
    <ToastHost isBehindAll />
  </SafeAreaProvider>
);

test('a toast stays readable when a modal closes, or when the app has only just started', async () => {
  jest.useFakeTimers();
  const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

  showToast({ type: 'info', title: 'Welcome back' });
  render(app(false));
  await pass(100);
  expect(screen.queryByText('Welcome back')).not.toBeNull();

  screen.rerender(app(true));
  act(() => showToast({ type: 'success', title: 'Membership cancelled' }));
  screen.rerender(app(false));
  await pass(100);
  expect(screen.queryByText('Membership cancelled')).not.toBeNull();

  await pass(5_000);
  screen.rerender(app(true));
  screen.rerender(app(false));
  expect(screen.queryByText('Membership cancelled')).toBeNull();
});

test('a toast that appears together with a modal is shown in front of it', async () => {
  jest.useFakeTimers();
  render(app(false));
  act(() => {
    showToast({ type: 'error', title: 'Choose a rate' });
    screen.rerender(app(true));
  });
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(within(screen.getByTestId('modal')).queryByText('Choose a rate')).not.toBeNull();
});

test('a rider who returns to the app reads what failed meanwhile, but no old success', async () => {
  jest.useFakeTimers();
  render(app(false));
  const listen = jest.spyOn(AppState, 'addEventListener');
  for (const type of ['error', 'success'] as const) {
    AppState.currentState = 'background';
    act(() => showToast({ type, title: `An ${type}` }));
    act(() => showToast({ type: 'info', title: 'What comes next' }));
    await act(() => jest.advanceTimersByTimeAsync(60_000));
    AppState.currentState = 'active';
    act(() => listen.mock.calls.forEach(([, onChange]) => onChange('active')));
    await act(() => jest.advanceTimersByTimeAsync(100));
    expect(screen.queryByText(`An ${type}`) !== null).toBe(type === 'error');
  }
});

test('a toast that Android has closed together with all screens does not come back hours later', async () => {
  jest.useFakeTimers();
  const { unmount } = render(app(false));
  act(() => showToast({ type: 'info', title: 'Hardware locked' }));
  unmount();
  await jest.advanceTimersByTimeAsync(3_600_000);
  render(app(false));
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(screen.queryByText('Hardware locked')).toBeNull();
});
