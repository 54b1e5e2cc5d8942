import { bluetooth } from './bluetooth';

jest.mock('react-native-bluetooth-state-manager', () => ({
  BluetoothStateManager: {
    getStateSync: () => 'Unknown',
    addListener(report: (state: string) => void) {
      setTimeout(() => report('PoweredOn'));
      return () => {};
    },
  },
}));

test('an iPhone that is asked for the first time is given time to find out', async () => {
  expect(await bluetooth.state()).toBe('PoweredOn');
});
