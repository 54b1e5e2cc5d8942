import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';

import { useAppTranslation } from '@/localisation';
import { isMembershipOver } from '@/offer';
import { useProcedures } from '@/services/procedures';
import type { UserMembership } from '@/services/records';
import { settings } from '@/services/settings';
import { showToast } from '@/shell/toast';

import { needsVexo } from '../return-time/returnTime';
import { defaultMembershipId } from './unitRules';
import type { UnitForRent } from './useUnitForRent';

/** Choices that come with the link or push message that opens a unit. */
export type LinkedChoices = {
  membershipId?: string;
  voucherId?: string;
  returnAt?: Date;
  cardId?: string;
  /** Why an earlier start failed. */
  errorCode?: string;
};

export type RentalChoices = ReturnType<typeof useRentalChoices>;

type PickedMembership = {
  /** Undefined if the rider wants no membership. */
  id: string | undefined;
  /** Buys the vexo membership with the rental. Only the rider's own choice does that, never a link. */
  buysVexo: boolean;
};

/** The rate, membership and return time of the rental: the rider's picks, else a link's, else defaults. */
export function useRentalChoices(unitForRent: UnitForRent, linkedChoices: LinkedChoices) {
  const { system, rates, memberships } = unitForRent;
  const { t } = useAppTranslation();
  const vexoStatus = useVexoStatus(unitForRent.heldVexo);
  const { hasVexo, canBuyVexo } = vexoStatus;
  const [pickedRateId, pickRate] = useState<string>();
  const [pickedReturnAt, setPickedReturnAt] = useState<Date>();
  const [pickedMembership, setPickedMembership] = useState<PickedMembership>();
  /** What to go back to if the rider shortens a return time that had picked vexo. */
  const [membershipPickedByHand, setMembershipPickedByHand] = useState<PickedMembership>();

  const onlyRate = system.use_dynamic_pricing !== true && rates.length === 1 ? rates[0] : undefined;
  // The picked rate may be missing here: the operator can replace rates at any time.
  const rate = rates.find(({ gid }) => gid === pickedRateId) ?? onlyRate;

  const membership =
    pickedMembership ?? findLinkedMembership(memberships, linkedChoices.membershipId);
  // A link may choose vexo for a rider who does not have it, and vexo may expire while this screen is open.
  const isAvailable = membership?.id !== settings.VEXO_ID || hasVexo || membership.buysVexo;
  const membershipId = membership && isAvailable ? membership.id : defaultMembershipId(unitForRent);

  function pickMembership(
    id: string | undefined,
    { isSilent = false, isForReturnTime = false } = {},
  ) {
    const buysVexo = id === settings.VEXO_ID && !hasVexo;
    if (buysVexo && !canBuyVexo) {
      const message = t('yourrequestotoaddthismembership');
      showToast({ type: 'info', topOffset: 75, title: t('pending'), message });
      return;
    }
    setPickedMembership({ id, buysVexo });
    if (!isForReturnTime) setMembershipPickedByHand({ id, buysVexo });
    if (!buysVexo || isSilent) return;
    showToast({
      type: 'success',
      topOffset: 75,
      title: t('hardware.membershipSelected'),
      message: t('hardware.confirmSubscribeAndRent'),
    });
  }

  function pickReturnTime(returnAt: Date) {
    setPickedReturnAt(returnAt);
    // A chosen return time counts only with vexo. Riders without vexo buy it if the rental is over 4 hours.
    if (hasVexo || needsVexo(returnAt, new Date())) {
      pickMembership(settings.VEXO_ID, { isForReturnTime: true });
    } else {
      setPickedMembership(membershipPickedByHand);
    }
  }

  return {
    rateId: rate?.gid ?? undefined,
    pickRate,
    membershipId,
    pickMembership,
    returnAt: pickedReturnAt ?? linkedChoices.returnAt,
    pickReturnTime,
    ...vexoStatus,
  };
}

/** Whether the rider holds the vexo membership, and if not, whether it is for sale to them. */
function useVexoStatus(heldVexo: UserMembership | undefined) {
  const procedures = useProcedures();
  const cache = useQueryClient();
  const [hasBoughtVexo, setBoughtVexo] = useState(false);
  const hasVexo = !!heldVexo?.active || hasBoughtVexo;
  // An expired membership that renews itself cannot be bought again: its payment is pending.
  const canBuyVexo = !hasVexo && (!heldVexo || isMembershipOver(heldVexo));

  function handleVexoBought() {
    setBoughtVexo(true);
    void cache.invalidateQueries(procedures.userMembership.pathFilter());
  }

  return { hasVexo, canBuyVexo, handleVexoBought };
}

/** The membership that a link names, if it is vexo or one that the rider holds. */
function findLinkedMembership(
  held: readonly UserMembership[],
  id: string | undefined,
): PickedMembership | undefined {
  const isKnown = id === settings.VEXO_ID || held.some(({ membership }) => membership?.id === id);
  return id && isKnown ? { id, buysVexo: false } : undefined;
}
