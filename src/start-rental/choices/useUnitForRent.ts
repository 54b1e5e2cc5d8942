import { useQuery } from '@tanstack/react-query';

import { translate } from '@/localisation';
import { isMembershipOver } from '@/offer/isMembershipOver';
import { type SessionUser, useAuth } from '@/services/auth';
import { activeRentalsInput, useProcedures } from '@/services/procedures';
import type {
  Hardware,
  Membership,
  Rate,
  RentalSystem,
  TutorialSlide,
  UserMembership,
} from '@/services/records';
import { settings } from '@/services/settings';

/** A unit that can be rented, with all that its screen shows and offers to choose from. */
export type UnitForRent = {
  unit: Hardware;
  system: RentalSystem;
  rates: readonly Rate[];
  tutorial: readonly TutorialSlide[];
  /** The vexo membership that riders can buy. */
  vexoOffer?: Membership;
  /** The rider's own vexo membership, active or not. */
  heldVexo?: UserMembership;
  /** The rider's memberships in this system that have not ended. */
  memberships: readonly UserMembership[];
};

type UnitState =
  | { status: 'loading' }
  | { status: 'failed'; reason: string; retry: () => void }
  | { status: 'rented by rider'; rentalId: string }
  | { status: 'rented by others'; unit: Hardware }
  | { status: 'ready'; unitForRent: UnitForRent };

type FailedQuery = { error: { message: string } | null; refetch: () => unknown };

// Shared with the checks before a rental: the same input refreshes the same entry of the query cache.
export const hardwareInput = (hardwareId: string) => ({ params: { hardware_id: [hardwareId] } });
export const heldVexoInput = ({ metadata }: SessionUser, system_id: string) => ({
  query: { ...activeMembershipsOf(metadata, system_id), limit: 1, membership_id: settings.VEXO_ID },
});

const activeMembershipsOf = ({ id }: SessionUser['metadata'], system_id: string) =>
  ({ user_id: id ?? undefined, system_id, status: 'active' }) as const;

/** Loads all that the screen of a unit shows, and finds out whether the unit can be rented. */
export function useUnitForRent(hardwareId: string): UnitState {
  const procedures = useProcedures();
  const { user: rider } = useAuth();
  // A link may open this screen before the signed-in rider has been read from storage.
  const whenSignedIn = { enabled: !!rider.userToken };

  const hardware = useQuery(
    procedures.hardware.queryOptions(
      hardwareInput(hardwareId),
      // Not cached: somebody may have rented the unit since it was last shown.
      { ...whenSignedIn, gcTime: 0 },
    ),
  );
  const tutorial = useQuery(
    procedures.tutorialByHardware.queryOptions({ hardware_id: hardwareId }, whenSignedIn),
  );
  const vexoOffer = useQuery(
    procedures.membership.queryOptions(
      { query: { limit: 1, membership_id: settings.VEXO_ID, status: 'active' } },
      whenSignedIn,
    ),
  );

  const unit = hardware.data?.data?.[0];
  const system_id = unit?.system_gid ?? '';
  const whenSystemIsKnown = { enabled: !!system_id };
  const system = useQuery(procedures.getSystem.queryOptions({ system_id }, whenSystemIsKnown));
  const rates = useQuery(procedures.getSystemRates.queryOptions({ system_id }, whenSystemIsKnown));
  const memberships = useQuery(
    procedures.userMembership.queryOptions(
      { query: { ...activeMembershipsOf(rider.metadata, system_id), limit: 100 } },
      whenSystemIsKnown,
    ),
  );
  const heldVexo = useQuery(
    procedures.userMembership.queryOptions(heldVexoInput(rider, system_id), whenSystemIsKnown),
  );
  const ownRentals = useQuery(
    procedures.rental.queryOptions(activeRentalsInput(), { enabled: !!unit?.active_rental_id }),
  );

  const failWith = (failedQueries: readonly FailedQuery[]): UnitState => ({
    status: 'failed',
    reason: failedQueries[0]?.error?.message ?? '',
    retry: () => [...failedQueries, vexoOffer, tutorial].forEach(query => void query.refetch()),
  });
  const notFound = (): UnitState => ({
    status: 'failed',
    reason: translate('wecouldnotfindaunit'),
    retry: () => void hardware.refetch(),
  });

  if (unit?.active_rental_id) {
    const ownRental = ownRentals.data?.data?.find(rental => rental.hardware?.id === unit.id);
    if (ownRental) return { status: 'rented by rider', rentalId: ownRental.id };
    const { isError, isFetching, isFetchedAfterMount } = ownRentals;
    if (isError && !isFetching) return failWith([ownRentals]);
    if (!unit.system_gid) return notFound();
    // An older list, from the cache, may lack the rental of this unit.
    const isListOutdated = isError || !isFetchedAfterMount;
    if (isFetching && isListOutdated) return { status: 'loading' };
    return { status: 'rented by others', unit };
  }

  // Only these must load. Without a tutorial or a vexo offer the unit can still be rented.
  const requiredQueries = [hardware, system, rates, memberships, heldVexo];
  const failedQueries = requiredQueries.filter(({ isLoadingError }) => isLoadingError);
  if (failedQueries.length) return failWith(failedQueries);
  if (!hardware.isPending && !unit?.system_gid) return notFound();
  const isLoading =
    requiredQueries.some(({ isPending }) => isPending) ||
    // Only the first try counts: during a later one the skeleton would replace the rider's choices.
    [vexoOffer, tutorial].some(query => query.isLoading && !query.isFetchedAfterMount);
  if (!unit || isLoading) return { status: 'loading' };

  return {
    status: 'ready',
    unitForRent: {
      unit,
      // The server may answer with nothing. The price is then unknown, so the rider needs a card.
      system: system.data ?? { gid: system_id, requireCreditCard: true },
      rates: rates.data ?? [],
      tutorial: tutorial.data ?? [],
      vexoOffer: vexoOffer.data?.data?.[0],
      heldVexo: heldVexo.data?.data?.[0],
      memberships: (memberships.data?.data ?? []).filter(held => !isMembershipOver(held)),
    },
  };
}
