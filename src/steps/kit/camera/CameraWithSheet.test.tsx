import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Button } from 'react-native';

import { CameraWithSheet } from './CameraWithSheet';

let mockGoBack: (() => void) | undefined;

jest.mock('expo-router', () => ({ useIsFocused: () => true }));
jest.mock('@/shell/components/useCameraAccess', () => ({
  useCameraAccess: () => ({ permission: { granted: true } }),
}));
jest.mock('@/shell/back-button', () => ({
  useBackAction: (action?: () => void) => {
    mockGoBack = action;
  },
}));
jest.mock('@/shell/components/LiveCamera', () => ({ LiveCamera: MockCamera }));
jest.mock('@/services/permissions/phonePermissions', () =>
  jest.requireActual('@/services/permissions/phonePermissions.web'),
);
jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ top: 47 }) }));

function MockCamera({ onPhoto }: { onPhoto: (uri: string) => void }) {
  return <Button title="Take photo" onPress={() => onPhoto('file:///photo.jpg')} />;
}

const onPhotoCapture = jest.fn();
const onBack = jest.fn();
const actions = { onPhotoCapture, onBack };
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

beforeEach(() => jest.clearAllMocks());

test('a photo is handed over with its note, and a new photo starts with an empty one', () => {
  render(<CameraWithSheet {...actions} showNote />);
  press('Take photo');
  press('Add a note...');
  fireEvent.changeText(screen.getByLabelText('Add a note...'), ' Bent spoke ');
  press('Confirm, End');
  expect(onPhotoCapture).toHaveBeenLastCalledWith('file:///photo.jpg', ' Bent spoke ');

  fireEvent.press(screen.getByText('Retake'));
  press('Take photo');
  press('Confirm, End');
  expect(onPhotoCapture).toHaveBeenLastCalledWith('file:///photo.jpg', '');
});

test('without confirmation the photo goes out at once and the camera stays', () => {
  render(<CameraWithSheet {...actions} skipConfirmation />);
  press('Take photo');
  expect(onPhotoCapture.mock.calls).toEqual([['file:///photo.jpg']]);
  press('Take photo');
  expect(onPhotoCapture).toHaveBeenCalledTimes(2);
});

test('going back leads from a photo to the camera, and from there out of it', () => {
  render(<CameraWithSheet {...actions} skipConfirmation existingPhoto="file:///earlier.jpg" />);
  press('Confirm, End');
  expect(onPhotoCapture.mock.calls).toEqual([['file:///earlier.jpg']]);

  act(() => mockGoBack?.());
  expect(onBack).not.toHaveBeenCalled();
  screen.getByRole('button', { name: 'Take photo' });
  mockGoBack?.();
  expect(onBack).toHaveBeenCalledTimes(1);
});
