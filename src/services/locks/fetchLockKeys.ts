import { i18n } from '@/localisation';
import type { getProcedureClient } from '@/services/procedures';

export type KeyedHardware = {
  /** The unit's gid. */
  hardwareId: string | null | undefined;
  /** The manufacturer's id of its lock. */
  vendorId: string | null | undefined;
  /** The product's name, such as "axa lock v2". */
  hardwareType: string;
};

/** Fetches the keys of a lock. The server makes new ones for each request. */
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
