import { renderHook } from '@testing-library/react-native';
import { reloadAppAsync } from 'expo';
import * as Localization from 'expo-localization';

import { afterOtherPrompts } from '@/services/app-state';

import { useRestartIfNeeded } from './useRestartIfNeeded';

jest.mock('expo', () => ({ reloadAppAsync: jest.fn(async () => {}) }));

test.each([
  {
    when: "the phone's language has changed",
    change: () =>
      jest
        .spyOn(Localization, 'getLocales')
        .mockReturnValueOnce([{ languageTag: 'de-AT' }] as never),
  },
  {
    when: 'a system prompt was open',
    change: () => void afterOtherPrompts(() => new Promise(() => {})),
  },
])('an app that is opened again restarts if $when', async ({ change }) => {
  jest.useFakeTimers();
  jest.mocked(reloadAppAsync).mockClear();
  const first = renderHook(useRestartIfNeeded);
  change();
  await jest.runAllTimersAsync();
  expect(reloadAppAsync).not.toHaveBeenCalled();

  first.unmount();
  renderHook(useRestartIfNeeded);
  await jest.runAllTimersAsync();
  expect(reloadAppAsync).toHaveBeenCalledTimes(1);
});
