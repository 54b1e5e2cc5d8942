import { Platform } from 'react-native';

import { translate } from '@/localisation';

/** Adds that Bluetooth must be on: Android itself asks to switch it on, but iPhones do not. */
export const withBluetoothHint = (text: string) =>
  Platform.OS === 'ios'
    ? `${translate('inordertousevelkaroyoumusthavebluetoothenabled')}\n\n${text}`
    : text;
