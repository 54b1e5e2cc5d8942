import { getStartRentalConfigByHardware } from '@/catalogue/startRentalConfigs';
import type { Hardware, Membership, Perk } from '@/services/records';
import { settings } from '@/services/settings';

import type { UnitForRent } from './useUnitForRent';

export function opensOverBluetooth(unit: Hardware) {
  const { type, steps } = getStartRentalConfigByHardware(unit).unlockingProcess;
  // A Noke padlock has the type "api", although the phone opens it.
  return type === 'bluetooth' || steps.some(({ action }) => action === 'unlockHardwareNoke');
}

export function mustChooseRate({ system, rates }: Pick<UnitForRent, 'system' | 'rates'>) {
  return system.use_dynamic_pricing !== true && rates.length > 1;
}

type WithPerks = Pick<Membership, 'perks'> | null | undefined;

export function hasPerkIn(systemGid: string | null | undefined, membership: WithPerks) {
  return !!systemGid && activePerks(membership).some(perk => perk.system_uuid === systemGid);
}

// Not `??`: for a membership without perks, the server may send an empty text.
export const activePerks = (membership: WithPerks): Perk[] =>
  (membership?.perks || []).filter(({ archived_on }) => !archived_on);

/**
 * The membership to rent with unless the rider picks another: that of the last rental in this system,
 * else vexo, else one with a perk in this system. Never vexo for a rider who does not hold it: that
 * would buy it.
 */
export function defaultMembershipId({
  system,
  memberships,
  heldVexo,
}: Pick<UnitForRent, 'system' | 'memberships' | 'heldVexo'>) {
  const { gid, last_perk_id } = system;
  const hasVexo = !!heldVexo?.active;
  const candidates = memberships
    .map(({ membership }) => membership)
    .filter(membership => hasVexo || membership?.id !== settings.VEXO_ID);

  const wasUsedLast = (membership: WithPerks) =>
    activePerks(membership).some(({ uuid }) => uuid === last_perk_id);
  const lastUsedId = last_perk_id && candidates.filter(wasUsedLast).at(-1)?.id;
  if (lastUsedId) return lastUsedId;
  if (hasVexo && hasPerkIn(gid, heldVexo.membership)) return settings.VEXO_ID;
  return candidates.filter(membership => hasPerkIn(gid, membership)).at(-1)?.id;
}

/** The amount reserved on the card: that of the chosen membership, else that of the system. */
export function cardHoldCents(
  membershipId: string | undefined,
  { system, memberships, vexoOffer }: Pick<UnitForRent, 'system' | 'memberships' | 'vexoOffer'>,
) {
  const chosen =
    membershipId === settings.VEXO_ID
      ? vexoOffer
      : memberships.find(({ membership }) => membership?.id === membershipId)?.membership;
  return chosen?.credit_card_hold ?? system.credit_card_hold ?? 0;
}
