import { useMutation, useQueryClient } from '@tanstack/react-query';

import { changeMembership } from '@/offer';
import { requestBluetoothPermission } from '@/services/locks';
import { ensureRentalPermissions } from '@/services/permissions';
import { position } from '@/services/position';
import { fetchFresh, useProcedures } from '@/services/procedures';
import { useBackgroundGeolocation } from '@/services/tracking';
import { withTimeout } from '@/services/withTimeout';

import { hardwareInput, heldVexoInput } from '../choices/useUnitForRent';
import type { CheckServices, RentalDraft } from './rentalDraft.types';

const LONGEST_FIX_MS = 15_000;
const LONGEST_TRACKING_START_MS = 10_000;

type Draft = Pick<RentalDraft, 'rider' | 'system' | 'unit'>;
type Services = Omit<CheckServices, 'isStillWanted' | 'loadChoices'>;

/** The phone and server calls that the checks before a rental use. */
export function useCheckServices({ rider, system, unit }: Draft): Services {
  const procedures = useProcedures();
  const cache = useQueryClient();
  const { startTracking } = useBackgroundGeolocation();
  const purchase = useMutation(procedures.membershipActions.mutationOptions());
  const customerId = rider.metadata.stripeCustomerId ?? '';

  return {
    allowLocation: ensureRentalPermissions,
    allowBluetooth: requestBluetoothPermission,
    findPosition: () => withTimeout(position.current(), LONGEST_FIX_MS),
    // A rental can start without tracking, which reports its own failures.
    startTracking: () => withTimeout(startTracking(), LONGEST_TRACKING_START_MS).catch(() => {}),
    async isUnitTaken() {
      // Not cached, or the unit's screen would open with this old answer next time.
      const query = procedures.hardware.queryOptions(hardwareInput(unit.id), { gcTime: 0 });
      return !!(await fetchFresh(cache, query)).data?.[0]?.active_rental_id;
    },
    async fetchHeldVexo() {
      const input = heldVexoInput(rider, unit.system_gid ?? '');
      return (await fetchFresh(cache, procedures.userMembership.queryOptions(input))).data?.[0];
    },
    // Waits for an earlier purchase to end. Otherwise, riders who cancel and try again could pay twice.
    buyMembership: (body, isStillWanted) =>
      changeMembership(body.membership_id, async () =>
        isStillWanted() ? purchase.mutateAsync({ body }) : {},
      ),
    async fetchCards() {
      if (!customerId) return [];
      const query = procedures.stripeCards.queryOptions({ customerId });
      return (await fetchFresh(cache, query)).data ?? [];
    },
    fetchTerms: () =>
      fetchFresh(cache, procedures.systemTos.queryOptions({ system_id: system.id ?? '' })),
  };
}
