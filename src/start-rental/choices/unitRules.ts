import { getStartRentalConfigByHardware } from '@/catalogue/startRentalConfigs';
import type {
  Hardware,
  Membership,
  Perk,
  Rate,
  RentalSystem,
  UserMembership,
} from '@/services/records';
import { settings } from '@/services/settings';

/** Without Bluetooth such a unit would stay locked after its rental has started. */
export function opensOverBluetooth(unit: Hardware) {
  const { type, steps } = getStartRentalConfigByHardware(unit).unlockingProcess;
  return type === 'bluetooth' || steps.some(({ action }) => action === 'unlockHardwareNoke');
}

/** False with a single rate, and where the system prices its rentals dynamically. */
export function mustChooseRate({
  system,
  rates,
}: {
  system: RentalSystem;
  rates: readonly Rate[];
}) {
  return system.use_dynamic_pricing !== true && rates.length > 1;
}

type SystemGid = string | null | undefined;

export function hasPerkIn(systemGid: SystemGid, membership: Pick<Membership, 'perks'> | NoValue) {
  return activePerks(membership).some(
    ({ system_uuid }) => !!systemGid && system_uuid === systemGid,
  );
}

type NoValue = null | undefined;

// Not `??`: a server may send an empty text where a membership gives nothing.
export const activePerks = (membership: Pick<Membership, 'perks'> | NoValue): Perk[] =>
  (membership?.perks || []).filter(({ archived_on }) => !archived_on);

/**
 * The membership to rent with unless the rider picks another: that of the last rental in this system,
 * else vexo, else one with a perk in this system. Never vexo for a rider who does not hold it: that
 * would buy it.
 */
export function defaultMembershipId(
  { gid, last_perk_id }: RentalSystem,
  held: readonly UserMembership[],
  heldVexo: UserMembership | undefined,
) {
  const hasVexo = !!heldVexo?.active;
  const candidates = held
    .map(({ membership }) => membership)
    .filter(membership => hasVexo || membership?.id !== settings.VEXO_ID);

  const wasUsedLast = (membership: UserMembership['membership']) =>
    activePerks(membership).some(({ uuid }) => uuid === last_perk_id);
  const lastUsedId = last_perk_id && candidates.filter(wasUsedLast).at(-1)?.id;
  if (lastUsedId) return lastUsedId;
  if (hasVexo && hasPerkIn(gid, heldVexo.membership)) return settings.VEXO_ID;
  return candidates.filter(membership => hasPerkIn(gid, membership)).at(-1)?.id;
}

/** The amount reserved on the card: that of the chosen membership, else that of the system. */
export function cardHoldCents(
  membershipId: string | undefined,
  { credit_card_hold }: RentalSystem,
  held: readonly UserMembership[],
  vexoOffer: Membership | undefined,
) {
  const chosen =
    membershipId === settings.VEXO_ID
      ? vexoOffer
      : held.find(({ membership }) => membership?.id === membershipId)?.membership;
  return chosen?.credit_card_hold ?? credit_card_hold ?? 0;
}
