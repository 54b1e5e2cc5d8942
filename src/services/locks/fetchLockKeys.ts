import { i18n } from '@/localisation';
import type { getProcedureClient } from '@/services/procedures';

/** The unit's gid, its lock's id at the maker, and the key of its configuration. */
export type KeyedHardware = {
  hardwareId: string | null | undefined;
  vendorId: string | null | undefined;
  hardwareType: string;
};

/** The keys of one lock. The server makes new ones for each request. */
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
