import { AppState, type AppStateStatus } from 'react-native';

import { afterOtherPrompts, isPromptOpen } from '.';

test('a prompt that a locked iPhone has removed does not hold up later prompts', async () => {
  jest.useFakeTimers();
  const listen = jest.spyOn(AppState, 'addEventListener');
  const report = (state: AppStateStatus) =>
    listen.mock.calls.forEach(([, onChange]) => onChange(state));
  const onLost = jest.fn();
  const onAnswer = jest.fn();
  afterOtherPrompts(() => new Promise(() => {})).catch(onLost);
  void afterOtherPrompts(async () => 'granted').then(onAnswer);

  // The rider looks at the notifications while the prompt is open: this must not reject it.
  await jest.advanceTimersByTimeAsync(0);
  report('inactive');
  report('active');
  await jest.advanceTimersByTimeAsync(600_000);
  expect(onLost).not.toHaveBeenCalled();

  report('background');
  report('active');
  await jest.advanceTimersByTimeAsync(2_000);
  expect(onLost).toHaveBeenCalled();
  expect(onAnswer).toHaveBeenCalledWith('granted');
  expect(isPromptOpen()).toBe(false);
});
