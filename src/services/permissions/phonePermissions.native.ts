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

/** Each permission's name for the system, and what must be asked for together with it. */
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
      }
    : {
        location: ['ios.permission.LOCATION_WHEN_IN_USE'],
        backgroundLocation: ['ios.permission.LOCATION_ALWAYS'],
        bluetoothConnect: ['ios.permission.BLUETOOTH'],
        bluetoothScan: ['ios.permission.BLUETOOTH'],
      };

export const phonePermissions: PhonePermissions = {
  check: async permissions => answersFrom(checkMultiple, permissions),
  ask: permissions =>
    afterOtherPrompts(async () =>
      permissions.includes('backgroundLocation')
        ? { backgroundLocation: await askForBackground() }
        : answersFrom(requestMultiple, permissions),
    ),

  async askForExactPosition() {
    if (Platform.OS === 'android') return true;
    // The purpose is a text in the app's configuration.
    const ask = () => requestLocationAccuracy({ purposeKey: 'ReturnPlace' });
    return (await afterOtherPrompts(ask)) === 'full';
  },

  async switchLocationServicesOn() {
    if (await hasServicesEnabledAsync()) return;
    if (Platform.OS !== 'android') throw new Error('Location services are off');
    await afterOtherPrompts(enableNetworkProviderAsync);
  },
};

async function answersFrom(
  answer: (names: SystemPermission[]) => Promise<Record<SystemPermission, PermissionAnswer>>,
  permissions: Permission[],
): Promise<PermissionAnswers> {
  const answers = await answer(permissions.flatMap(name => systemNames[name]));
  return Object.fromEntries(permissions.map(name => [name, answers[systemNames[name][0]]]));
}

/**
 * Google Play refuses an app that may follow its riders everywhere unless they read why before the
 * system asks. Android takes this question only by itself, and answers it in its settings.
 */
function askForBackground() {
  const ownName = (text: string) => text.replaceAll('{applicationName}', 'Velkaro');
  return request('android.permission.ACCESS_BACKGROUND_LOCATION', {
    title: ownName(translate('backgroundpermissionrationaletitle')),
    message: ownName(translate('backgroundpermissionrationalemessage')),
    buttonPositive: translateComponent('permissions.location.openSettings'),
    buttonNegative: translate('backgroundpermissionrationalenegativeaction'),
  });
}
