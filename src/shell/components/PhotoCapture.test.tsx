import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect, useImperativeHandle, useState, type Ref } from 'react';
import { AppState } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { openSystemSettings } from '../platform/systemSettings';
import { PhotoCapture } from './PhotoCapture';

const mockTrack = jest.fn();
const mockCamera = { takePictureAsync: jest.fn(), failsToStart: false, isLit: false };
const mockBackButton = {
  action: undefined as (() => void) | undefined,
  setCustomBackAction: (action?: () => void) => {
    mockBackButton.action = action;
  },
  setShowBackButton: jest.fn(),
  handleBack: () => mockBackButton.action?.(),
};
let permission = { granted: true, canAskAgain: true };

function MockCameraView(props: {
  ref: Ref<typeof mockCamera>;
  onCameraReady: () => void;
  onMountError: () => void;
  enableTorch: boolean;
}) {
  useEffect(() => {
    mockCamera.isLit = props.enableTorch;
  }, [props.enableTorch]);
  // iPhones turn the torch off while the camera starts.
  useEffect(() => {
    mockCamera.isLit = false;
  }, []);
  useImperativeHandle(props.ref, () => mockCamera);
  useEffect(() => (mockCamera.failsToStart ? props.onMountError() : props.onCameraReady()));
  return null;
}

const mockHooks = {
  useCameraPermissions() {
    const [answer, setAnswer] = useState(permission);
    const read = async () => setAnswer(permission);
    return [answer, read, read];
  },
};

jest.mock('expo-camera', () => ({
  CameraView: MockCameraView,
  useCameraPermissions: () => mockHooks.useCameraPermissions(),
}));
jest.mock('expo-router', () => ({
  useIsFocused: () => true,
  useNavigation: () => ({ isFocused: () => true }),
}));
jest.mock('../back-button/BackButtonProvider', () => ({ useBackButton: () => mockBackButton }));
jest.mock('../platform/systemSettings', () => ({ openSystemSettings: jest.fn() }));
jest.mock('@/services/permissions/phonePermissions', () =>
  jest.requireActual('@/services/permissions/phonePermissions.web'),
);
jest.mock('@/services/analytics', () => ({
  ...jest.requireActual<object>('@/services/analytics/failureDetails'),
  Analytics: { track: (...event: unknown[]) => mockTrack(...event) },
}));

const onPhotoCapture = jest.fn();
const onBack = jest.fn();
const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 47, right: 0, bottom: 34, left: 0 },
};
const capture = (isUploading = false) => (
  <SafeAreaProvider initialMetrics={metrics}>
    <PhotoCapture onPhotoCapture={onPhotoCapture} onBack={onBack} isLoadingPrimary={isUploading} />
  </SafeAreaProvider>
);
const open = () => render(capture());
const press = async (name: string) => {
  fireEvent.press(screen.getByRole('button', { name }));
  await act(async () => {});
};
const goBack = () => act(() => mockBackButton.handleBack());

beforeEach(() => {
  jest.clearAllMocks();
  mockCamera.failsToStart = false;
  permission = { granted: true, canAskAgain: true };
  mockCamera.takePictureAsync.mockResolvedValue({ uri: 'file:///photo.jpg' });
});

test('a photo is taken once, looked at, and handed over when confirmed', async () => {
  open();
  fireEvent.press(screen.getByRole('button', { name: 'Take photo' }));
  await press('Take photo');
  expect(mockCamera.takePictureAsync).toHaveBeenCalledTimes(1);
  expect(onPhotoCapture).not.toHaveBeenCalled();

  await press('Confirm, End');
  screen.rerender(capture(true));
  await press('Confirm, End');
  expect(onPhotoCapture.mock.calls).toEqual([['file:///photo.jpg']]);
});

test('back leads from the preview to the camera, and from there out', async () => {
  open();
  await press('Take photo');
  goBack();
  expect(onBack).not.toHaveBeenCalled();
  expect(screen.getByRole('button', { name: 'Take photo' })).toBeEnabled();

  goBack();
  expect(onBack).toHaveBeenCalledTimes(1);

  screen.unmount();
  expect(mockBackButton.action).toBeUndefined();
});

test('the torch stays on through a retake', async () => {
  open();
  fireEvent.press(screen.getByRole('switch', { name: 'Torch' }));
  await press('Take photo');
  await press('Retake');
  expect(mockCamera.isLit).toBe(true);
});

test('after a failed capture the rider can try again', async () => {
  mockCamera.takePictureAsync.mockRejectedValueOnce(new Error('no memory'));
  open();
  await press('Take photo');
  expect(mockTrack).toHaveBeenCalledWith('Camera Capture Error', {
    error_message: 'no memory',
    timestamp: expect.any(String),
  });

  await press('Take photo');
  expect(screen.getByRole('button', { name: 'Retake' })).toBeVisible();
});

test('on a phone without free storage, the rider can go on without a photo', async () => {
  // Without free storage, this succeeds on iPhones, but returns no photo.
  mockCamera.takePictureAsync.mockResolvedValue({});
  const onWithoutPhoto = jest.fn();
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <PhotoCapture onWithoutPhoto={onWithoutPhoto} />
    </SafeAreaProvider>,
  );
  await press('Take photo');
  await press('Take photo');
  await press('Continue Without Photo');
  expect(onWithoutPhoto).toHaveBeenCalled();
});

test('a camera that does not start can be tried again', async () => {
  mockCamera.failsToStart = true;
  open();
  expect(screen.getByText('Camera Not Available')).toBeVisible();

  mockCamera.failsToStart = false;
  await press('Try Again');
  expect(screen.getByRole('button', { name: 'Take photo' })).toBeEnabled();
});

test('a refused permission leads to the settings, and from there back to the camera', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  permission = { granted: false, canAskAgain: false };
  open();
  await press('Open Settings');
  expect(openSystemSettings).toHaveBeenCalled();

  permission = { granted: true, canAskAgain: true };
  for (const state of ['background', 'active'] as const) {
    await act(async () => listen.mock.calls.forEach(([, onChange]) => onChange(state)));
  }
  expect(screen.getByRole('button', { name: 'Take photo' })).toBeEnabled();
});
