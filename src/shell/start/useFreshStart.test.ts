import { renderHook } from '@testing-library/react-native';
import { reloadAppAsync } from 'expo';

import { afterOtherPrompts } from '@/services/app-state';

import { useFreshStart } from './useFreshStart';

jest.mock('expo', () => ({ reloadAppAsync: jest.fn(async () => {}) }));

test('an app whose screens went while the phone asked something starts anew', async () => {
  jest.useFakeTimers();
  const first = renderHook(useFreshStart);
  void afterOtherPrompts(() => new Promise(() => {}));
  await jest.runAllTimersAsync();
  expect(reloadAppAsync).not.toHaveBeenCalled();

  first.unmount();
  renderHook(useFreshStart);
  await jest.runAllTimersAsync();
  expect(reloadAppAsync).toHaveBeenCalledTimes(1);
});
