import { Analytics } from '@/services/analytics';
import type {
  Hardware,
  HardwareLink,
  RentalHardware,
  RentalHardwareLink,
} from '@/services/records';

type OptionalText = string | null | undefined;

/** A device on or beside a unit, such as its lock. `name` and `vendorId` are in lower case. */
export type MatchCandidate = { name: string; mac: string; vendorId: string };

/** `parent…` describes the unit itself, or the room around a bike rack: the parent of the `children`. */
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

/** Converts the record of a rentable unit for `resolveHardwareMatch`. */
export function normalizeHardware(hardware: Hardware) {
  return normalizeUnit<HardwareLink>(hardware, {
    productNameOf: unit => unit.hardware_product?.name,
    partNameOf: part => part.hardware_product_name,
  });
}

/** Converts the unit of a rental for `resolveHardwareMatch`. Its parts are matched by display name. */
export function normalizeIHardware(hardware: RentalHardware) {
  return normalizeUnit<RentalHardwareLink>(hardware, {
    productNameOf: unit => unit.hardware_product_name,
    partNameOf: part => part.display_name,
  });
}

type PartRecord<Part> = { mac?: OptionalText; vendor_id?: OptionalText; children?: Part[] | null };

/** `Hardware` and `RentalHardware` have these names in different fields. */
type NameGetters<Part> = {
  productNameOf: (unit: Part) => OptionalText;
  partNameOf: (part: Part) => OptionalText;
};

function normalizeUnit<Part extends PartRecord<Part>>(
  unit: Part & { parents?: Part[] | null },
  { productNameOf, partNameOf }: NameGetters<Part>,
): NormalizedHardware {
  // `||` instead of `??`: the server may send an empty text for "no parents" or "no children".
  const parents = unit.parents || [];
  // A bike rack in a bike room has no lock of its own: match the room, whose door is locked.
  const bikeRoom = isBikeRack(productNameOf(unit))
    ? parents.find(parent => isBikeRoom(productNameOf(parent)))
    : undefined;
  const { mac, vendor_id, children } = bikeRoom ?? unit;
  const vendorId = lowerCase(vendor_id);

  // The parent's children include the unit itself: leave it out by its vendor id.
  const parentsChildren = parents[0]?.children || [];
  const siblings = parentsChildren.filter(
    part => part.vendor_id == null || lowerCase(part.vendor_id) !== vendorId,
  );

  const toCandidate = (part: Part) => ({
    name: lowerCase(partNameOf(part)),
    mac: part.mac ?? '',
    vendorId: lowerCase(part.vendor_id),
  });

  return {
    parentName: lowerCase(productNameOf(bikeRoom ?? unit)),
    // A room may have no address of its own, only the lock on its door.
    parentMac: mac || findLock(bikeRoom)?.mac || '',
    parentVendorId: vendorId,
    children: (children || []).map(toCandidate),
    siblings: bikeRoom ? [] : siblings.map(toCandidate),
  };
}

export const isBikeRack = (product: OptionalText) => lowerCase(product) === 'bike rack';
const isBikeRoom = (product: OptionalText) => lowerCase(product) === 'bike room';

/** The MAC address of the lock on a bike rack's room, for the ride and for the return. */
export function findBikeRoomMacs(rack: Hardware | undefined) {
  const parents = rack?.parents || [];
  const room = parents.find(({ hardware_product }) => isBikeRoom(hardware_product?.name));
  const lock = findLock(room);
  const mac = lock?.mac ?? undefined;
  // Without a product name for the lock, the return follows the rack's steps instead of the room's.
  const hasProductName = lock?.hardware_product_name || lock?.hardware_product?.name;
  return { rideMac: mac, returnMac: hasProductName ? mac : undefined };
}

/** The lock on the door of a bike room. */
function findLock<Part extends PartRecord<Part>>(bikeRoom: Part | undefined) {
  return (bikeRoom?.children || []).find(({ mac }) => mac);
}

function lowerCase(text: OptionalText) {
  return text?.toLowerCase() ?? '';
}

/**
 * Finds the entry for a unit in a table of products: by a part mounted on the unit, else by the unit
 * itself, else by a sibling, such as the controller board of its locker wall.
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
