import { useEffect, useEffectEvent, useState } from 'react';

import {
  getHardwareProductToStartRentalConfig,
  getHardwareVendorIdToStartRentalConfig,
} from '@/catalogue/startRentalConfigs';
import { Analytics, failureDetails } from '@/services/analytics';
import { fetchLockKeys, requestBluetoothPermission } from '@/services/locks';
import { useProcedureClient } from '@/services/procedures';
import type { BluetoothKeys, Hardware } from '@/services/records';

import { opensOverBluetooth } from '../choices/unitRules';

/**
 * Asks the rider for Bluetooth if the unit needs it, and fetches the keys of its lock, if there are any.
 * Undefined until they arrive: a rental that starts earlier fetches them itself.
 */
export function useLockKeys(unit: Hardware) {
  const client = useProcedureClient();
  const [keys, setKeys] = useState<BluetoothKeys | null>();

  const loadKeys = useEffectEvent(async () => {
    if (unit.active_rental_id || !opensOverBluetooth(unit)) return undefined;
    const vendorId = getHardwareVendorIdToStartRentalConfig(unit);
    if (!(await requestBluetoothPermission()) || !vendorId) return undefined;
    try {
      const hardwareType = getHardwareProductToStartRentalConfig(unit);
      return await fetchLockKeys(client, { hardwareId: unit.id, vendorId, hardwareType });
    } catch (error) {
      void Analytics.track('Hardware BLE Key Error', {
        hardware_id: unit.id,
        ...failureDetails(error),
      });
      return undefined;
    }
  });
  useEffect(() => {
    void loadKeys().then(setKeys);
  }, [unit.id]);

  return keys ?? undefined;
}
