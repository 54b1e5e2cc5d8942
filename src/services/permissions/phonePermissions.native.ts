import { enableNetworkProviderAsync, hasServicesEnabledAsync } from 'expo-location';
import { Platform } from 'react-native';
import {
  checkMultiple,
  request,
  requestLocationAccuracy,
  requestMultiple,
  type Permission as SystemPermission,
} from 'react-native-permissions';

import { translate, translateComponent } from '@/localisation';
import { afterOtherPrompts } from '@/services/app-state';

import type {
  Permission,
  PermissionAnswer,
  PermissionAnswers,
  PhonePermissions,
} from './phonePermissions.types';

/** Android's or iOS's name for each permission, then those that must be requested together with it. */
const systemNames: Record<Permission, [SystemPermission, ...SystemPermission[]]> =
  Platform.OS === 'android'
    ? {
        // Android 12 ignores a request for precise location alone.
        location: [
          'android.permission.ACCESS_FINE_LOCATION',
          'android.permission.ACCESS_COARSE_LOCATION',
        ],
        backgroundLocation: ['android.permission.ACCESS_BACKGROUND_LOCATION'],
        bluetoothConnect: ['android.permission.BLUETOOTH_CONNECT'],
        bluetoothScan: ['android.permission.BLUETOOTH_SCAN'],
        camera: ['android.permission.CAMERA'],
      }
    : {
        location: ['ios.permission.LOCATION_WHEN_IN_USE'],
        backgroundLocation: ['ios.permission.LOCATION_ALWAYS'],
        bluetoothConnect: ['ios.permission.BLUETOOTH'],
        bluetoothScan: ['ios.permission.BLUETOOTH'],
        camera: ['ios.permission.CAMERA'],
      };

export const phonePermissions: PhonePermissions = {
  check: async permissions => readAnswers(checkMultiple, permissions),
  ask: permissions => afterOtherPrompts(() => readAnswers(requestMultiple, permissions)),

  askForBackgroundLocation: () =>
    afterOtherPrompts(() => {
      const insertAppName = (text: string) => text.replaceAll('{applicationName}', 'Velkaro');
      // Google Play demands this explanation. From Android 11 on, the system settings open after it.
      return request('android.permission.ACCESS_BACKGROUND_LOCATION', {
        title: insertAppName(translate('backgroundpermissionrationaletitle')),
        message: insertAppName(translate('backgroundpermissionrationalemessage')),
        buttonPositive: translateComponent('permissions.location.openSettings'),
        buttonNegative: translate('backgroundpermissionrationalenegativeaction'),
      });
    }),

  async askForExactPosition() {
    if (Platform.OS === 'android') return true;
    // `app.config.ts` has the text that explains this purpose to the rider.
    const ask = () => requestLocationAccuracy({ purposeKey: 'ReturnPlace' });
    return (await afterOtherPrompts(ask)) === 'full';
  },

  async switchLocationServicesOn() {
    if (await hasServicesEnabledAsync()) return;
    if (Platform.OS !== 'android') throw new Error('Location services are off');
    await afterOtherPrompts(enableNetworkProviderAsync);
  },
};

async function readAnswers(
  checkOrRequest: (
    names: SystemPermission[],
  ) => Promise<Record<SystemPermission, PermissionAnswer>>,
  permissions: Permission[],
): Promise<PermissionAnswers> {
  const answers = await checkOrRequest(permissions.flatMap(name => systemNames[name]));
  return Object.fromEntries(permissions.map(name => [name, answers[systemNames[name][0]]]));
}
