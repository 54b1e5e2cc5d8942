import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';

import { useAppTranslation } from '@/localisation';
import { isOver } from '@/offer';
import { useProcedures } from '@/services/procedures';
import type { UserMembership } from '@/services/records';
import { settings } from '@/services/settings';
import { showToast } from '@/shell/toast';

import { usualMembership } from './unitRules';
import type { UnitForRent } from './useUnit';

/** What a link or a push message has chosen for the rider. */
export type LinkedChoices = {
  membershipId?: string;
  voucherId?: string;
  returnAt?: Date;
  cardId?: string;
  /** Why an earlier start failed. */
  errorCode?: string;
};

export type Choices = ReturnType<typeof useChoices>;

type PickedMembership = {
  /** Without one the rider wants none. */
  id: string | undefined;
  /** The rider has pressed on an offer. Nothing else buys the network's membership. */
  joins: boolean;
};

/** The rate, membership and return time of the rental. What the rider picks stays picked. */
export function useChoices(found: UnitForRent, linked: LinkedChoices) {
  const { system, rates, memberships, heldNetwork } = found;
  const { t } = useAppTranslation();
  const procedures = useProcedures();
  const cache = useQueryClient();
  const [pickedRate, pickRate] = useState<string>();
  const [pickedReturn, setReturnAt] = useState<Date>();
  const returnAt = pickedReturn ?? linked.returnAt;
  const [hasBought, setBought] = useState(false);
  const [ownPick, setPicked] = useState<PickedMembership>();
  const picked = ownPick ?? linkedMembership(memberships, linked.membershipId);

  const holdsNetwork = !!heldNetwork?.active || hasBought;
  const isNetworkForSale = !holdsNetwork && (!heldNetwork || isOver(heldNetwork));
  const onlyRate = system.use_dynamic_pricing !== true && rates.length === 1 ? rates[0] : undefined;
  // The operator may have replaced the one that the rider has picked.
  const rate = rates.find(({ gid }) => gid === pickedRate) ?? onlyRate;

  // A link may name it to a rider without it, and it may end while the rider reads the terms.
  const isMissing = picked?.id === settings.VEXO_ID && !holdsNetwork && !picked.joins;
  const membershipId =
    picked && !isMissing ? picked.id : usualMembership(system, memberships, heldNetwork);

  function pickMembership(id: string | undefined, how?: 'silently') {
    const joins = id === settings.VEXO_ID && !holdsNetwork;
    if (joins && !isNetworkForSale) {
      // It renews itself, and only its payment has not arrived.
      const message = t('yourrequestotoaddthismembership');
      showToast({ type: 'info', topOffset: 75, title: t('pending'), message });
      return;
    }
    setPicked({ id, joins });
    if (!joins || how === 'silently') return;
    showToast({
      type: 'success',
      topOffset: 75,
      title: t('hardware.membershipSelected'),
      message: t('hardware.confirmSubscribeAndRent'),
    });
  }

  /** Only members of the network may stay out for long. */
  function pickReturn(chosen: Date, isLong: boolean) {
    setReturnAt(chosen);
    if (isLong || holdsNetwork) pickMembership(settings.VEXO_ID);
  }

  function noteNetworkBought() {
    setBought(true);
    void cache.invalidateQueries(procedures.userMembership.pathFilter());
  }

  return {
    rateId: rate?.gid ?? undefined,
    pickRate,
    membershipId,
    pickMembership,
    returnAt,
    pickReturn,
    holdsNetwork,
    isNetworkForSale,
    noteNetworkBought,
  };
}

/** What a link has chosen counts where the rider may have it. */
function linkedMembership(
  held: readonly UserMembership[],
  id: string | undefined,
): PickedMembership | undefined {
  const isKnown = id === settings.VEXO_ID || held.some(({ membership }) => membership?.id === id);
  return id && isKnown ? { id, joins: false } : undefined;
}
