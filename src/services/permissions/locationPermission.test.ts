import { simulatedPhone, type PhoneScript } from '@/services/phone/simulatedPhone';

import { ensureExactPosition, ensureRentalPermissions } from './locationPermission';
import type { PermissionResult } from './permissionResult';
import type { PermissionAnswer } from './phonePermissions.types';

jest.mock('@/services/analytics/Analytics');
jest.mock('@/services/device/device', () => jest.requireActual('@/services/device/device.web'));
jest.mock('./phonePermissions', () => jest.requireActual('./phonePermissions.web'));

const phone = (
  location: PermissionAnswer,
  backgroundLocation: PermissionAnswer,
  more?: PhoneScript,
) => ({
  permissions: { location, backgroundLocation },
  ...more,
});

test.each<[string, PhoneScript, Partial<PermissionResult> & { success: boolean }, string[]]>([
  ['everything is allowed', phone('granted', 'granted'), { success: true, status: 'granted' }, []],
  [
    'only the open app may know the position',
    phone('granted', 'blocked'),
    {
      success: true,
      status: 'limited',
      needsSettings: true,
      message: 'Background location permission is required for tracking during rentals',
    },
    [],
  ],
  [
    'the phone knows no background permission yet',
    phone('granted', 'denied', { apiLevel: 28 }),
    { success: true, status: 'granted' },
    [],
  ],
  [
    'the rider agrees to everything',
    phone('denied', 'denied'),
    { success: true, status: 'granted' },
    ['location', 'backgroundLocation'],
  ],
  [
    'the rider agrees for the open app only',
    phone('denied', 'denied', { answers: { backgroundLocation: 'denied' } }),
    { success: true, status: 'limited', canAskAgain: true },
    ['location', 'backgroundLocation'],
  ],
  [
    'the rider refuses',
    phone('denied', 'denied', { answers: { location: 'blocked' } }),
    { success: false, status: 'blocked', needsSettings: true },
    ['location'],
  ],
  [
    'the rider refused for good',
    phone('blocked', 'denied'),
    { success: false, status: 'blocked', needsSettings: true },
    [],
  ],
  [
    'location services stay off',
    phone('denied', 'denied', { locationServices: 'PoweredOff', switchesOn: false }),
    {
      success: false,
      status: 'blocked',
      needsSettings: true,
      message: 'Location services must be enabled to use this feature',
    },
    [],
  ],
])('permission for a rental when %s', async (_, script, { success, ...result }, prompts) => {
  simulatedPhone.reset();
  simulatedPhone.script(script);
  expect(await ensureRentalPermissions()).toMatchObject({ success, result });
  expect(simulatedPhone.calls('askPermission').map(({ args }) => args[0])).toEqual(prompts);
});

test('a permission that parents or an employer have locked does not stop the rider', async () => {
  simulatedPhone.reset();
  simulatedPhone.script(phone('unavailable', 'unavailable'));
  expect(await ensureExactPosition()).toMatchObject({ success: true });
});
