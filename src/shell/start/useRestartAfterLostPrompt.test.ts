import { renderHook } from '@testing-library/react-native';
import { reloadAppAsync } from 'expo';

import { afterOtherPrompts } from '@/services/app-state';

import { useRestartAfterLostPrompt } from './useRestartAfterLostPrompt';

jest.mock('expo', () => ({ reloadAppAsync: jest.fn(async () => {}) }));

test('the app restarts if its screens were closed while a system prompt was open', async () => {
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
