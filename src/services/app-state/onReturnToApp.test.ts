import { AppState } from 'react-native';

import { onReturnToApp } from '.';

test("the closing of an iPhone's Control Center counts as a return only for listeners that ask for it", () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const onReturn = jest.fn();
  const onSwitch = jest.fn();
  onReturnToApp(onReturn);
  onReturnToApp(onSwitch, 'inactive');
  for (const state of ['inactive', 'active'] as const) {
    listen.mock.calls.forEach(([, onChange]) => onChange(state));
  }
  expect(onReturn).not.toHaveBeenCalled();
  expect(onSwitch).toHaveBeenCalledTimes(1);
});
