import { useQuery } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

import type * as Module from './ProceduresProvider';

const appStateListeners = new Set<(state: AppStateStatus) => void>();
jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, listener) => {
  appStateListeners.add(listener);
  return { remove: () => appStateListeners.delete(listener) } as never;
});

jest.mock('@react-native-community/netinfo', () => ({
  configure: jest.fn(),
  addEventListener: jest.fn(),
}));
jest.mock('@/services/auth', () => ({
  useAuth: () => ({ user: { phone: '5550100', userToken: 'token', metadata: {} } }),
}));

const { ProceduresProvider } = jest.requireActual<typeof Module>('./ProceduresProvider');

const report = (state: AppStateStatus) =>
  act(() => appStateListeners.forEach(listener => listener(state)));

test('a failed request is repeated also after the rider has swiped the app away and opened it again', async () => {
  jest.useFakeTimers();
  const load = jest.fn(async () => 'rentals');
  const openApp = () =>
    renderHook(() => useQuery({ queryKey: ['rentals'], queryFn: load }), {
      wrapper: ProceduresProvider,
    });

  const { unmount } = openApp();
  report('background');
  unmount();
  // Android reports this before the new screens have mounted.
  report('active');

  load.mockRejectedValueOnce(new Error('Network request failed'));
  const { result } = openApp();
  await waitFor(() => expect(result.current.data).toBe('rentals'), { timeout: 3_000 });
});
