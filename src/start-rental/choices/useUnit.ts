import { useQuery } from '@tanstack/react-query';

import { translate } from '@/localisation';
import { isOver } from '@/offer/isOver';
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

/** A unit, and all that a rider's choices depend on. */
export type UnitForRent = {
  unit: Hardware;
  system: RentalSystem;
  rates: readonly Rate[];
  tutorial: readonly TutorialSlide[];
  /** The network's membership as it is sold, and as the rider holds it. */
  network?: Membership;
  heldNetwork?: UserMembership;
  /** What the rider holds in this system. */
  memberships: readonly UserMembership[];
};

type Answer =
  | { state: 'loading' }
  | { state: 'failed'; reason: string; retry: () => void }
  /** This rider has it already. */
  | { state: 'rented'; rentalId: string }
  /** Somebody else has it. */
  | { state: 'in use'; unit: Hardware }
  | { state: 'ready'; found: UnitForRent };

/** The unit, and how its rider stands to the network's membership, are looked at again before "Rent". */
export const unitInput = (hardwareId: string) => ({ params: { hardware_id: [hardwareId] } });
export const heldNetworkInput = ({ metadata }: SessionUser, system_id: string) => ({
  query: { ...heldIn(metadata, system_id), limit: 1, membership_id: settings.VEXO_ID },
});

const heldIn = ({ id }: SessionUser['metadata'], system_id: string) =>
  ({ user_id: id ?? undefined, system_id, status: 'active' }) as const;

export function useUnit(hardwareId: string): Answer {
  const procedures = useProcedures();
  const { user: rider } = useAuth();
  // A link may open this screen before the stored rider is known.
  const signedIn = { enabled: !!rider.userToken };

  const hardware = useQuery(
    procedures.hardware.queryOptions(
      unitInput(hardwareId),
      // Whether somebody rents it may have changed since the rider last looked.
      { ...signedIn, gcTime: 0 },
    ),
  );
  const tutorial = useQuery(
    procedures.tutorialByHardware.queryOptions({ hardware_id: hardwareId }, signedIn),
  );
  const network = useQuery(
    procedures.membership.queryOptions(
      { query: { limit: 1, membership_id: settings.VEXO_ID, status: 'active' } },
      signedIn,
    ),
  );

  const unit = hardware.data?.data?.[0];
  const system_id = unit?.system_gid ?? '';
  const ofSystem = { enabled: !!system_id };
  const system = useQuery(procedures.getSystem.queryOptions({ system_id }, ofSystem));
  const rates = useQuery(procedures.getSystemRates.queryOptions({ system_id }, ofSystem));

  const memberships = useQuery(
    procedures.userMembership.queryOptions(
      { query: { ...heldIn(rider.metadata, system_id), limit: 100 } },
      ofSystem,
    ),
  );
  const heldNetwork = useQuery(
    procedures.userMembership.queryOptions(heldNetworkInput(rider, system_id), ofSystem),
  );

  const isRented = !!unit?.active_rental_id;
  const ownRentals = useQuery(
    procedures.rental.queryOptions(activeRentalsInput(), { enabled: isRented }),
  );
  const ownRental = ownRentals.data?.data?.find(({ hardware: rented }) => rented?.id === unit?.id);
  if (isRented && ownRental) return { state: 'rented', rentalId: ownRental.id };

  // All that decides the price. A tutorial or an offer that does not come counts as none.
  const needed = [hardware, system, rates, memberships, heldNetwork];
  const failed = isRented
    ? // An older list of the rider's rentals may lack this one.
      [ownRentals].filter(({ isError, isFetching }) => isError && !isFetching)
    : needed.filter(({ isLoadingError }) => isLoadingError);
  const failure = failed[0]?.error;
  if (failure) {
    const retry = () => [...failed, network, tutorial].forEach(query => void query.refetch());
    return { state: 'failed', reason: failure.message, retry };
  }
  if (!hardware.isPending && !unit?.system_gid) {
    const reason = translate('wecouldnotfindaunit');
    return { state: 'failed', reason, retry: () => void hardware.refetch() };
  }

  if (unit && isRented) {
    const { isFetching, isFetchedAfterMount, isError } = ownRentals;
    return isFetching && (isError || !isFetchedAfterMount)
      ? { state: 'loading' }
      : { state: 'in use', unit };
  }
  const isLoading =
    needed.some(({ isPending }) => isPending) ||
    // Once they have failed, a later try takes nothing away that the rider has chosen.
    [network, tutorial].some(query => query.isLoading && !query.isFetchedAfterMount);
  if (!unit || isLoading) return { state: 'loading' };

  return {
    state: 'ready',
    found: {
      unit,
      // The answer may be empty. Whether a rental costs something is not known then.
      system: system.data ?? { gid: system_id, requireCreditCard: true },
      rates: rates.data ?? [],
      tutorial: tutorial.data ?? [],
      network: network.data?.data?.[0],
      heldNetwork: heldNetwork.data?.data?.[0],
      memberships: (memberships.data?.data ?? []).filter(held => !isOver(held)),
    },
  };
}
