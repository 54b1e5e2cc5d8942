import { fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider, type Metrics } from 'react-native-safe-area-context';

import UpdatePrompt from './UpdatePrompt';

// An iPhone that shows a modal already refuses any other.
jest.mock('react-native/Libraries/Modal/Modal', () => ({ __esModule: true, default: () => null }));

const iPhone: Metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 47, bottom: 34, left: 0, right: 0 },
};

test('an update can be put off on an iPhone that shows a modal', () => {
  const handleDismiss = jest.fn();
  render(
    <SafeAreaProvider initialMetrics={iPhone}>
      <UpdatePrompt visible isForceUpdate={false} onUpdate={() => {}} onDismiss={handleDismiss} />
    </SafeAreaProvider>,
  );

  fireEvent.press(screen.getByText('Not Now'));
  expect(handleDismiss).toHaveBeenCalled();
});
