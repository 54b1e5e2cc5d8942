import {
  getHardwareMacAddressToUse,
  getHardwareProductToEndRentalConfig,
  getHardwareSupportsBluetooth,
  getHardwareVendorIdToEndRentalConfig,
} from '@/catalogue/endRentalConfigs';
import type { Hardware, RentalHardware } from '@/services/records';

type StepScreen = NonNullable<ReturnType<typeof getHardwareSupportsBluetooth>['urlCustomFlow']>;

/** How a unit is opened in the middle of a ride. */
export type LockKind =
  | { by: 'omni' | 'board'; mac: string }
  /** On the screen that opened it at the start. */
  | { by: 'steps'; path: StepScreen }
  | { by: 'keys'; hardwareType: string; vendorId: string }
  | { by: 'server' };

const boards = [
  'on bike share lock',
  'onbike lock',
  't-handle',
  'triteq controller board',
  'velkaro controller board',
  'bike room',
];

/** `rack` is the unit's own record, which alone names the lock of a room that a bike rack is in. */
export function lockKindOf(hardware: RentalHardware, rack?: Hardware): LockKind {
  const roomMac = rack && macOfRoom(rack);
  if (roomMac) return { by: 'board', mac: roomMac };

  const key = getHardwareProductToEndRentalConfig(hardware);
  const { requiresBluetooth, urlCustomFlow } = getHardwareSupportsBluetooth(hardware);
  if (key.startsWith('omni')) return { by: 'omni', mac: getHardwareMacAddressToUse(hardware) };
  if (boards.some(board => key.includes(board))) {
    return { by: 'board', mac: getHardwareMacAddressToUse(hardware) };
  }
  if (urlCustomFlow) return { by: 'steps', path: urlCustomFlow };
  if (!requiresBluetooth) return { by: 'server' };
  const vendorId = getHardwareVendorIdToEndRentalConfig(hardware) ?? '';
  return { by: 'keys', hardwareType: key, vendorId };
}

export const isBikeRack = ({ hardware_product_name }: RentalHardware) =>
  hardware_product_name?.toLowerCase() === 'bike rack';

function macOfRoom({ parents }: Hardware) {
  const room = parents?.find(
    ({ hardware_product }) => hardware_product?.name?.toLowerCase() === 'bike room',
  );
  return room?.children?.find(({ mac }) => mac)?.mac;
}
