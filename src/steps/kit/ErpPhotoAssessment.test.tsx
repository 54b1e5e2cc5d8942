import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';

import { ErpPhotoAssessment } from './ErpPhotoAssessment';

jest.mock('expo-router', () => ({ useIsFocused: () => true }));
jest.mock('react-native-safe-area-context', () => ({
  useSafeAreaInsets: () => ({ top: 47, bottom: 34 }),
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const onConfirm = jest.fn();
const onRetake = jest.fn();
const assessment = (isLoading: boolean) => (
  <ErpPhotoAssessment
    photoUri="file:///photo.jpg"
    headerText=""
    onConfirm={onConfirm}
    onRetake={onRetake}
    isLoading={isLoading}
  />
);
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('the rental ends with one condition and the note, and only while one is chosen', () => {
  render(assessment(false));
  screen.getByText('How does the equipment look?');

  press('Confirm, End');
  press('Safe to go');
  jest.advanceTimersByTime(1_000);
  press('Safe to go');
  press('Confirm, End');
  expect(onConfirm).not.toHaveBeenCalled();

  jest.advanceTimersByTime(1_000);
  press('Safe to go');
  // A double tap chooses, too.
  press('Cosmetic damage');
  press('Cosmetic damage');
  fireEvent.changeText(screen.getByLabelText('Add a note (optional)...'), 'Scratched');
  press('Confirm, End');
  expect(onConfirm.mock.calls).toEqual([['cosmetic_damage', 'Scratched']]);

  screen.rerender(assessment(true));
  press('Unsafe for the next user');
  screen.getByRole('button', { name: 'Cosmetic damage', selected: true });
  press('Confirm, End');
  expect(onConfirm).toHaveBeenCalledTimes(1);
  press('Retake');
  expect(onRetake).toHaveBeenCalledTimes(1);
});

test('a rider who cannot see hears that the photo alone ends nothing', () => {
  const heard = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockClear();
  render(assessment(false));
  act(() => jest.advanceTimersByTime(1_000));
  expect(heard.mock.calls.map(([text]) => text)).toEqual(['How does the equipment look?']);
});
