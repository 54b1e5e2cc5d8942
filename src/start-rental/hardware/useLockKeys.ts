import { useEffect, useEffectEvent, useState } from 'react';

import {
  getHardwareProductToStartRentalConfig,
  getHardwareVendorIdToStartRentalConfig,
} from '@/catalogue/startRentalConfigs';
import { Analytics, failureDetails } from '@/services/analytics';
import { fetchLockKeys, requestBluetoothPermission } from '@/services/locks';
import { useProcedureClient } from '@/services/procedures';
import type { BluetoothKeys, Hardware } from '@/services/records';

import { opensByPhone } from '../choices/unitRules';

/**
 * Asks for Bluetooth as soon as a rider looks at a unit that needs it, and fetches the keys of its
 * lock where it has some. A rental starts without them: then they are fetched later.
 */
export function useLockKeys(unit: Hardware) {
  const client = useProcedureClient();
  const [keys, setKeys] = useState<BluetoothKeys | null>();

  const prepare = useEffectEvent(async () => {
    if (unit.active_rental_id || !opensByPhone(unit)) return undefined;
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
    void prepare().then(setKeys);
  }, [unit.id]);

  return keys ?? undefined;
}
