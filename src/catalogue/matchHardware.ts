import { Analytics } from '@/services/analytics';
import type {
  Hardware,
  HardwareLink,
  RentalHardware,
  RentalHardwareLink,
} from '@/services/records';

type Text = string | null | undefined;

/** A part that may decide how the hardware is handled. Names and vendor ids are in lower case. */
export type MatchCandidate = { name: string; mac: string; vendorId: string };

/** The unit itself is the parent here, as it is to its children. */
export type NormalizedHardware = {
  parentName: string;
  parentMac: string;
  parentVendorId: string;
  children: MatchCandidate[];
  siblings: MatchCandidate[];
};

export type HardwareMatch<Key extends string> =
  | { matchedKey: Key; source: 'child' | 'parent' | 'sibling'; mac: string; vendorId: string }
  | { matchedKey: null; source: 'none'; mac: ''; vendorId: '' };

/** For a unit that is for rent. */
export function normalizeHardware(hardware: Hardware) {
  return normalize<HardwareLink>(hardware, {
    productOf: unit => unit.hardware_product?.name,
    nameOf: part => part.hardware_product_name,
  });
}

/** For the unit of a rental, whose parts go by their display names. */
export function normalizeIHardware(hardware: RentalHardware) {
  return normalize<RentalHardwareLink>(hardware, {
    productOf: unit => unit.hardware_product_name,
    nameOf: part => part.display_name,
  });
}

type Link<Part> = { mac?: Text; vendor_id?: Text; children?: Part[] | null };

function normalize<Part extends Link<Part>>(
  unit: Part & { parents?: Part[] | null },
  { productOf, nameOf }: { productOf: (unit: Part) => Text; nameOf: (part: Part) => Text },
): NormalizedHardware {
  // Not `??`: a server may send an empty text where a unit has no such parts.
  const parents = unit.parents || [];
  // A bike in a rack is locked by the room it stands in.
  const room = isBikeRack(productOf(unit))
    ? parents.find(parent => isBikeRoom(productOf(parent)))
    : undefined;
  const { mac, vendor_id, children } = room ?? unit;
  const vendorId = lowerCase(vendor_id);

  // The unit is among its parent's children and is told from the others by its vendor id.
  const neighbours = (!room && parents[0]?.children) || [];
  const siblings = neighbours.filter(
    part => part.vendor_id == null || lowerCase(part.vendor_id) !== vendorId,
  );

  const candidate = (part: Part) => ({
    name: lowerCase(nameOf(part)),
    mac: part.mac ?? '',
    vendorId: lowerCase(part.vendor_id),
  });

  return {
    parentName: lowerCase(productOf(room ?? unit)),
    parentMac: mac ?? '',
    parentVendorId: vendorId,
    children: (children || []).map(candidate),
    siblings: siblings.map(candidate),
  };
}

export const isBikeRack = (product: Text) => lowerCase(product) === 'bike rack';
const isBikeRoom = (product: Text) => lowerCase(product) === 'bike room';

/** The addresses by which a ride and a return reach the lock of the room that a bike rack stands in. */
export function findRoomLock(rack: Hardware | undefined) {
  const parents = rack?.parents || [];
  const room = parents.find(({ hardware_product }) => isBikeRoom(hardware_product?.name));
  const lock = (room?.children || []).find(({ mac }) => mac);
  const mac = lock?.mac ?? undefined;
  // A ride opens any lock. A return goes by the steps of the room only if the lock's product is named.
  const isNamed = lock?.hardware_product_name || lock?.hardware_product?.name;
  return { ride: mac, return: isNamed ? mac : undefined };
}

function lowerCase(text: Text) {
  return text?.toLowerCase() ?? '';
}

/**
 * Which entry of a table of products applies: that of a part mounted on the unit, else the unit's
 * own, else that of a neighbour it shares a lock with.
 */
export function resolveHardwareMatch<Key extends string>(
  table: Record<Key, unknown>,
  { parentName, parentMac, parentVendorId, children, siblings }: NormalizedHardware,
): HardwareMatch<Key> {
  const unit = { name: parentName, mac: parentMac, vendorId: parentVendorId };
  const candidates = [
    ...children.map(part => ({ ...part, source: 'child' as const })),
    { ...unit, source: 'parent' as const },
    ...siblings.map(part => ({ ...part, source: 'sibling' as const })),
  ];
  for (const { name, source, mac, vendorId } of candidates) {
    if (isKeyOf(table, name)) return { matchedKey: name, source, mac, vendorId };
  }

  const names = (parts: MatchCandidate[]) => parts.map(({ name }) => name).join(', ');
  void Analytics.track('Hardware Config No Match', {
    parentName,
    childrenNames: names(children),
    siblingNames: names(siblings),
  });
  return { matchedKey: null, source: 'none', mac: '', vendorId: '' };
}

export function isKeyOf<Key extends string>(
  table: Record<Key, unknown>,
  name: string,
): name is Key {
  return Object.hasOwn(table, name);
}
