import { act, render, screen } from '@testing-library/react-native';
import { AppState, View, type AppStateStatus } from 'react-native';

import { ScanCamera } from './ScanCamera';

const mockCamera = (props: object) => <View testID="camera" {...props} />;
jest.mock('expo-router', () => ({ useIsFocused: () => true }));
jest.mock('./QrCamera', () => ({ QrCamera: (props: object) => mockCamera(props) }));

function open() {
  const onFailure = jest.fn();
  render(<ScanCamera isTorchOn={false} onRead={jest.fn()} onFailure={onFailure} />);
  return onFailure;
}

test('the camera is off while the app is in the background', () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  open();
  const report = (state: AppStateStatus) =>
    act(() => listen.mock.calls.forEach(([, onChange]) => onChange(state)));

  report('background');
  expect(screen.queryByTestId('camera')).toBeNull();
  report('active');
  expect(screen.getByTestId('camera')).toBeTruthy();
});

test.each([
  { camera: 'that never starts is reported', isReady: false, reports: 1 },
  { camera: 'that starts is not reported', isReady: true, reports: 0 },
])('a camera $camera as failed', ({ isReady, reports }) => {
  jest.useFakeTimers();
  const onFailure = open();
  const { onCameraReady } = screen.getByTestId('camera').props as { onCameraReady: () => void };
  if (isReady) act(onCameraReady);
  act(() => jest.advanceTimersByTime(60_000));
  expect(onFailure).toHaveBeenCalledTimes(reports);
});
