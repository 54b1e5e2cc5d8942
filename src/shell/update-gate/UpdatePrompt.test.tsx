import { fireEvent, render, screen } from '@testing-library/react-native';

import UpdatePrompt from './UpdatePrompt';

// An iPhone that shows a modal already refuses any other.
jest.mock('react-native/Libraries/Modal/Modal', () => ({ __esModule: true, default: () => null }));

test('an update can be put off on an iPhone that shows a modal', () => {
  const handleDismiss = jest.fn();
  render(
    <UpdatePrompt visible isForceUpdate={false} onUpdate={() => {}} onDismiss={handleDismiss} />,
  );

  fireEvent.press(screen.getByText('Not Now'));
  expect(handleDismiss).toHaveBeenCalled();
});
