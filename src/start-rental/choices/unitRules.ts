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

/** Its lock opens over Bluetooth: without that, a rental would start and the unit stay locked. */
export function opensByPhone(unit: Hardware) {
  const { type, steps } = getStartRentalConfigByHardware(unit).unlockingProcess;
  return type === 'bluetooth' || steps.some(({ action }) => action === 'unlockHardwareNoke');
}

/** If not, there is one rate, or the system's own rule decides. */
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

/** The membership gives something in this system, and has not stopped to. */
export function countsIn(systemGid: SystemGid, membership: Pick<Membership, 'perks'> | NoValue) {
  return livePerks(membership).some(({ system_uuid }) => !!systemGid && system_uuid === systemGid);
}

type NoValue = null | undefined;

// Not `??`: a server may send an empty text where a membership gives nothing.
export const livePerks = (membership: Pick<Membership, 'perks'> | NoValue): Perk[] =>
  (membership?.perks || []).filter(({ archived_on }) => !archived_on);

/**
 * The membership that a rental runs on unless the rider says otherwise: that of the last rental
 * here, else the network's, else one that counts here. A rental on the network's would buy it for a
 * rider who no longer holds it.
 */
export function usualMembership(
  { gid, last_perk_id }: RentalSystem,
  held: readonly UserMembership[],
  network: UserMembership | undefined,
) {
  const holdsNetwork = !!network?.active;
  const lastWith = (isRight: (membership: Held) => boolean) =>
    held
      .filter(({ membership }) => holdsNetwork || membership?.id !== settings.VEXO_ID)
      .filter(({ membership }) => membership && isRight(membership))
      .at(-1)?.membership?.id;

  const ofLastRental =
    last_perk_id &&
    lastWith(membership => livePerks(membership).some(({ uuid }) => uuid === last_perk_id));
  if (ofLastRental) return ofLastRental;
  if (holdsNetwork && countsIn(gid, network.membership)) return settings.VEXO_ID;
  return lastWith(membership => countsIn(gid, membership));
}

type Held = NonNullable<UserMembership['membership']>;

/** Cents that are held on the card: the membership's own amount comes before the system's. */
export function cardHold(
  membershipId: string | undefined,
  { credit_card_hold }: RentalSystem,
  held: readonly UserMembership[],
  network: Membership | undefined,
) {
  const chosen =
    membershipId === settings.VEXO_ID
      ? network
      : held.find(({ membership }) => membership?.id === membershipId)?.membership;
  return chosen?.credit_card_hold ?? credit_card_hold ?? 0;
}
