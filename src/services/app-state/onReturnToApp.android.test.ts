import { AppState, type AppStateStatus } from 'react-native';

import { afterOtherPrompts, onReturnToApp } from '.';

test('the end of a prompt is no return to the app; coming back from the settings is', async () => {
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
