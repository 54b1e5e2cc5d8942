import * as Application from 'expo-application';
import { getCarrierNameAsync } from 'expo-cellular';
import * as ExpoDevice from 'expo-device';
import { Platform } from 'react-native';

import type { Device } from './device.types';

export const device: Device = {
  brand: ExpoDevice.brand ?? undefined,
  model: ExpoDevice.modelName ?? undefined,
  manufacturer: ExpoDevice.manufacturer ?? undefined,
  // On many Android phones, `osName` is the long id of the system's build instead.
  os: Platform.OS === 'android' ? 'Android' : (ExpoDevice.osName ?? undefined),
  osVersion: ExpoDevice.osVersion ?? undefined,
  apiLevel: ExpoDevice.platformApiLevel ?? undefined,
  appVersion: Application.nativeApplicationVersion ?? undefined,

  carrier: async () => (await getCarrierNameAsync()) ?? undefined,
  id: async () =>
    Platform.OS === 'android'
      ? Application.getAndroidId()
      : ((await Application.getIosIdForVendorAsync()) ?? undefined),
};
