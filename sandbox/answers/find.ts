import { type RiderContext, SandboxError } from '../context';
import type { Rider, System } from '../world';

/** Finds a record, or refuses the call with "No such …". */
export function findOrRefuse<Item>(
  items: Item[],
  kind: string,
  isWanted: (item: Item) => boolean,
): Item {
  const found = items.find(isWanted);
  if (found === undefined) throw new SandboxError(`No such ${kind}`, 'NOT_FOUND');
  return found;
}

export function findOwnRental(id: string, { world, user }: RiderContext) {
  return findOrRefuse(
    world.rentals,
    'rental',
    rental => rental.id === id && rental.riderId === user.id,
  );
}

export function findOwnCoupon(id: string, system: System, { coupons }: Rider) {
  return findOrRefuse(
    coupons,
    'voucher',
    ({ gid, system_gid }) => gid === id && system_gid === system.gid,
  );
}
