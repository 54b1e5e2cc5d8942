import { randomBytes } from 'node:crypto';
import { setTimeout as wait } from 'node:timers/promises';

import { type RiderContext, SandboxError } from '../context';
import type { Unit } from '../world';
import { fleetFor } from '../world/region';
import type { MutationsNamed } from './answers.types';
import { find } from './find';
import { runningRentalOf } from './records';

const SLOW_ANSWER_MS = 6_000;

export const unlockingMutations: MutationsNamed<
  'processQrCode' | 'unlockBluetooth' | 'unlockHardware' | 'unlockOldHardware' | 'acceptTerms'
> = {
  async processQrCode({ qrCodeId }, { world, user }) {
    const bad = world.badCodes.find(({ id }) => id === qrCodeId);
    if (bad?.answers === 'never') return new Promise(() => {});
    if (bad?.answers === 'slowly') await wait(SLOW_ANSWER_MS);
    if (bad?.answers === 'empty') return null;
    if (bad && !bad.unitCode) return { error: bad.error };

    const { units, systems } = fleetFor(user, world);
    const unit = find(units, 'code', ({ code }) => code === (bad?.unitCode ?? qrCodeId));
    const hibernation = systems.find(({ gid }) => gid === unit.systemGid)?.hibernation;
    const closed =
      hibernation && ['SYSTEM_IN_HIBERNATION', hibernation.title, hibernation.message].join('|#|');
    return { hardware: { gid: unit.gid }, error: bad?.error ?? closed };
  },

  /** Each request makes new keys. A unit without a lock of this kind gets none. */
  unlockBluetooth({ body: { hardware_id, vendor_id } }, context) {
    const { units } = fleetFor(context.user, context.world);
    const vendorId = vendor_id.toLowerCase();
    const unit = find(units, 'lock', each =>
      hardware_id ? each.gid === hardware_id : vendorIdsOf(each).includes(vendorId),
    );
    const rental = runningRentalOf(unit, context.world);
    if (rental && rental.riderId !== context.user.id) throw notRenting();
    if (!vendorIdsOf(unit).includes(vendorId)) return null;
    return {
      eKey: `${vendorId}-${randomBytes(12).toString('hex')}`,
      passKey: randomBytes(8).toString('hex'),
      eKeyOptional: false,
    };
  },

  unlockHardware({ body }, context) {
    checkIsRenting(findByOldId(body.hardware_id, context), context);
    return { message: 'Unlocked' };
  },

  unlockOldHardware({ rental_id, body }, context) {
    const { world, user } = context;
    const { units, systems } = fleetFor(user, world);
    const rental = world.rentals.find(({ oldId }) => String(oldId) === String(rental_id));
    const unit =
      'hardware_id' in body
        ? findByOldId(body.hardware_id, context)
        : find(units, 'rental', ({ gid }) => gid === rental?.unitGid);
    checkIsRenting(unit, context);

    const system = systems.find(({ gid }) => gid === unit.systemGid);
    const needsPosition = system?.use_user_device_gps && !('hardware_id' in body);
    if (needsPosition && body.latitude === undefined) {
      throw new SandboxError('Your position is needed to unlock here');
    }
    return { message: 'Unlocked' };
  },

  acceptTerms({ body }, { world, user }) {
    find(fleetFor(user, world).systems, 'system', ({ gid }) => gid === body.system_gid);
    return { message: 'Accepted' };
  },
};

function vendorIdsOf({ vendorId, children }: Unit) {
  return [vendorId, ...children.map(child => child.vendorId)].map(id => id?.toLowerCase());
}

function findByOldId(oldId: number | string, { user, world }: RiderContext) {
  return find(fleetFor(user, world).units, 'hardware', ({ id }) => String(id) === String(oldId));
}

function checkIsRenting(unit: Unit, { world, user }: RiderContext) {
  if (runningRentalOf(unit, world)?.riderId !== user.id) throw notRenting();
}

function notRenting() {
  return new SandboxError('You are not renting this unit', 'FORBIDDEN');
}
