import { i18n } from '@/localisation';
import type { getProcedureClient } from '@/services/procedures';

/** The unit's gid, its lock's id at the maker, and the key of its configuration. */
export type KeyedHardware = {
  hardwareId: string | null | undefined;
  vendorId: string | null | undefined;
  hardwareType: string;
};

/** Keys open or close one lock once; the server makes them for each attempt. */
export function fetchLockKeys(
  client: ReturnType<typeof getProcedureClient>,
  { hardwareId, vendorId, hardwareType }: KeyedHardware,
) {
  return client.unlockBluetooth.mutate({
    body: { hardware_id: hardwareId ?? '', vendor_id: vendorId ?? '' },
    hardware_type: hardwareType,
    language: i18n.language,
  });
}
