import { type RiderContext, SandboxError } from '../context';
import type { Rider, System } from '../world';

/** The record that is asked for. Without one the call is refused, as for somebody else's. */
export function find<Item>(items: Item[], what: string, isIt: (item: Item) => boolean): Item {
  const found = items.find(isIt);
  if (found === undefined) throw new SandboxError(`No such ${what}`, 'NOT_FOUND');
  return found;
}

export function findOwnRental(id: string, { world, user }: RiderContext) {
  return find(world.rentals, 'rental', rental => rental.id === id && rental.riderId === user.id);
}

export function findOwnCoupon(id: string, system: System, { coupons }: Rider) {
  return find(coupons, 'voucher', ({ gid, system_gid }) => gid === id && system_gid === system.gid);
}
