import { AppState, type AppStateStatus } from 'react-native';

import { afterOtherPrompts, onReturnToApp } from '.';

test('riders return to the app from the settings, but not from a system prompt', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const onReturn = jest.fn();
  onReturnToApp(onReturn);
  const report = (state: AppStateStatus) =>
    listen.mock.calls.forEach(([, onChange]) => onChange(state));

  // Android reports the app as active again before it delivers the rider's answer.
  const answer = afterOtherPrompts(async () => {
    report('background');
    report('active');
    throw new Error('The rider refused');
  });
  await expect(answer).rejects.toThrow('The rider refused');
  expect(onReturn).not.toHaveBeenCalled();

  report('background');
  report('active');
  expect(onReturn).toHaveBeenCalledTimes(1);
});
