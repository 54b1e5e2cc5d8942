import { requestMultiple } from 'react-native-permissions';

import { phonePermissions } from './phonePermissions';

jest.mock('react-native-permissions', () => ({ requestMultiple: jest.fn() }));

test('precise location is asked for together with approximate, which decides nothing', async () => {
  jest.mocked(requestMultiple).mockResolvedValue({
    'android.permission.ACCESS_FINE_LOCATION': 'denied',
    'android.permission.ACCESS_COARSE_LOCATION': 'granted',
  } as Awaited<ReturnType<typeof requestMultiple>>);

  expect(await phonePermissions.ask(['location'])).toEqual({ location: 'denied' });
  expect(requestMultiple).toHaveBeenCalledWith([
    'android.permission.ACCESS_FINE_LOCATION',
    'android.permission.ACCESS_COARSE_LOCATION',
  ]);
});
