import { randomBytes } from 'node:crypto';
import { setTimeout as wait } from 'node:timers/promises';

import { type RiderContext, SandboxError } from '../context';
import type { Unit } from '../world';
import { fleetFor } from '../world/region';
import type { MutationsNamed } from './answers.types';
import { findOrRefuse } from './find';
import { runningRentalOf } from './records';

const SLOW_ANSWER_MS = 6_000;

export const unlockingMutations: MutationsNamed<
  'processQrCode' | 'unlockBluetooth' | 'unlockHardware' | 'unlockOldHardware' | 'acceptTerms'
> = {
  async processQrCode({ qrCodeId }, { world, user }) {
    const badCode = world.badCodes.find(({ id }) => id === qrCodeId);
    if (badCode?.answers === 'never') return new Promise(() => {});
    if (badCode?.answers === 'slowly') await wait(SLOW_ANSWER_MS);
    if (badCode?.answers === 'empty') return null;
    if (badCode && !badCode.unitCode) return { error: badCode.error };

    const { units, systems } = fleetFor(user, world);
    const unit = findOrRefuse(
      units,
      'code',
      ({ code }) => code === (badCode?.unitCode ?? qrCodeId),
    );
    const hibernation = systems.find(({ gid }) => gid === unit.systemGid)?.hibernation;
    const hibernationError =
      hibernation && ['SYSTEM_IN_HIBERNATION', hibernation.title, hibernation.message].join('|#|');
    return { hardware: { gid: unit.gid }, error: badCode?.error ?? hibernationError };
  },

  /** Returns new keys at each call, or null if the unit has no lock with this vendor id. */
  unlockBluetooth({ body: { hardware_id, vendor_id } }, context) {
    const { units } = fleetFor(context.user, context.world);
    const vendorId = vendor_id.toLowerCase();
    const unit = findOrRefuse(units, 'lock', each =>
      hardware_id ? each.gid === hardware_id : vendorIdsOf(each).includes(vendorId),
    );
    const rental = runningRentalOf(unit, context.world);
    if (rental && rental.riderId !== context.user.id) throw notRentingError();
    if (!vendorIdsOf(unit).includes(vendorId)) return null;
    return {
      eKey: `${vendorId}-${randomBytes(12).toString('hex')}`,
      passKey: randomBytes(8).toString('hex'),
      eKeyOptional: false,
    };
  },

  unlockHardware({ body }, context) {
    checkIsRenting(findByLegacyId(body.hardware_id, context), context);
    return { message: 'Unlocked' };
  },

  unlockOldHardware({ rental_id, body }, context) {
    const { world, user } = context;
    const { units, systems } = fleetFor(user, world);
    const rental = world.rentals.find(({ legacyId }) => String(legacyId) === String(rental_id));
    const unit =
      'hardware_id' in body
        ? findByLegacyId(body.hardware_id, context)
        : findOrRefuse(units, 'rental', ({ gid }) => gid === rental?.unitGid);
    checkIsRenting(unit, context);

    const system = systems.find(({ gid }) => gid === unit.systemGid);
    const needsPosition = system?.use_user_device_gps && !('hardware_id' in body);
    if (needsPosition && body.latitude === undefined) {
      throw new SandboxError('Your position is needed to unlock here');
    }
    return { message: 'Unlocked' };
  },

  acceptTerms({ body }, { world, user }) {
    findOrRefuse(fleetFor(user, world).systems, 'system', ({ gid }) => gid === body.system_gid);
    return { message: 'Accepted' };
  },
};

function vendorIdsOf({ vendorId, children }: Unit) {
  return [vendorId, ...children.map(child => child.vendorId)].map(id => id?.toLowerCase());
}

function findByLegacyId(legacyId: number | string, { user, world }: RiderContext) {
  return findOrRefuse(
    fleetFor(user, world).units,
    'hardware',
    ({ id }) => String(id) === String(legacyId),
  );
}

function checkIsRenting(unit: Unit, { world, user }: RiderContext) {
  if (runningRentalOf(unit, world)?.riderId !== user.id) throw notRentingError();
}

function notRentingError() {
  return new SandboxError('You are not renting this unit', 'FORBIDDEN');
}
