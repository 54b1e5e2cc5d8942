import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';

import { useAppTranslation } from '@/localisation';
import { useProcedures } from '@/services/procedures';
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

/** The rate, membership and return time of the rental. What the rider picks stays picked. */
export function useChoices(found: UnitForRent, linked: LinkedChoices) {
  const { system, rates, memberships, heldNetwork } = found;
  const { t } = useAppTranslation();
  const procedures = useProcedures();
  const cache = useQueryClient();
  const [rateId, setRateId] = useState<string>();
  const [returnAt, setReturnAt] = useState(linked.returnAt);
  const [hasBought, setBought] = useState(false);
  /** The rider's own press. Nothing else buys the network's membership. */
  const [wantsToJoin, setWantsToJoin] = useState(false);

  const isKnown =
    linked.membershipId === settings.VEXO_ID ||
    memberships.some(({ membership }) => membership?.id === linked.membershipId);
  /** Empty: the rider wants none. */
  const [picked, setPicked] = useState(isKnown ? linked.membershipId : undefined);

  const holdsNetwork = heldNetwork?.active === true || hasBought;
  const onlyRate = !system.use_dynamic_pricing && rates.length === 1 ? rates[0]?.gid : undefined;

  // A link may name it to a rider without it, and it may end while the rider looks at the unit.
  const isForSale = picked === settings.VEXO_ID && !holdsNetwork && !wantsToJoin;
  const chosen = isForSale ? undefined : picked;
  const membershipId = (chosen ?? usualMembership(system, memberships, heldNetwork)) || undefined;

  function pickMembership(id: string | undefined) {
    const joins = id === settings.VEXO_ID && !holdsNetwork;
    setPicked(id ?? '');
    setWantsToJoin(joins);
    if (!joins) return;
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
    rateId: rateId ?? onlyRate ?? undefined,
    pickRate: setRateId,
    membershipId,
    pickMembership,
    returnAt,
    pickReturn,
    holdsNetwork,
    noteNetworkBought,
  };
}
