import { renderHook } from '@testing-library/react-native';
import { reloadAppAsync } from 'expo';

import { afterOtherPrompts } from '@/services/app-state';

import { useRestartAfterLostPrompt } from './useRestartAfterLostPrompt';

jest.mock('expo', () => ({ reloadAppAsync: jest.fn(async () => {}) }));

test('an app whose screens went while the phone asked something starts anew', async () => {
  jest.useFakeTimers();
  const first = renderHook(useRestartAfterLostPrompt);
  void afterOtherPrompts(() => new Promise(() => {}));
  await jest.runAllTimersAsync();
  expect(reloadAppAsync).not.toHaveBeenCalled();

  first.unmount();
  renderHook(useRestartAfterLostPrompt);
  await jest.runAllTimersAsync();
  expect(reloadAppAsync).toHaveBeenCalledTimes(1);
});
