import { useQuery } from '@tanstack/react-query';

import { translate } from '@/localisation';
import { useAuth } from '@/services/auth';
import { NoAnswer } from '@/services/inTime';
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

export function useUnit(hardwareId: string): Answer {
  const procedures = useProcedures();
  const { userToken, metadata } = useAuth().user;
  // A link may open this screen before the stored rider is known.
  const signedIn = { enabled: !!userToken };
  const VEXO_ID = settings.VEXO_ID;

  const hardware = useQuery(
    procedures.hardware.queryOptions(
      { params: { hardware_id: [hardwareId] } },
      // Whether somebody rents it may have changed since the rider last looked.
      { ...signedIn, gcTime: 0 },
    ),
  );
  const tutorial = useQuery(
    procedures.tutorialByHardware.queryOptions({ hardware_id: hardwareId }, signedIn),
  );
  const network = useQuery(
    procedures.membership.queryOptions(
      { query: { limit: 1, membership_id: VEXO_ID, status: 'active' } },
      signedIn,
    ),
  );

  const unit = hardware.data?.data?.[0];
  const system_id = unit?.system_gid ?? '';
  const ofSystem = { enabled: !!system_id };
  const system = useQuery(procedures.getSystem.queryOptions({ system_id }, ofSystem));
  const rates = useQuery(procedures.getSystemRates.queryOptions({ system_id }, ofSystem));

  const held = { user_id: metadata.id ?? undefined, system_id, status: 'active' } as const;
  const memberships = useQuery(
    procedures.userMembership.queryOptions({ query: { ...held, limit: 100 } }, ofSystem),
  );
  const heldNetwork = useQuery(
    procedures.userMembership.queryOptions(
      { query: { ...held, limit: 1, membership_id: VEXO_ID } },
      ofSystem,
    ),
  );

  const isRented = !!unit?.active_rental_id;
  const ownRentals = useQuery(
    procedures.rental.queryOptions(activeRentalsInput(), { enabled: isRented }),
  );
  const ownRental = ownRentals.data?.data?.find(({ hardware: rented }) => rented?.id === unit?.id);

  // Without the memberships the rental would cost more, without the tutorial it would begin unsafely.
  const needed = [hardware, system, rates, network, memberships, heldNetwork, tutorial, ownRentals];
  const failed = needed.filter(
    ({ isError, isPaused, data }) => data === undefined && (isError || isPaused),
  );
  if (failed.length) {
    // A query that is paused waits for a network.
    const { message } = failed.find(({ error }) => error)?.error ?? new NoAnswer();
    const retry = () => failed.forEach(query => void query.refetch());
    return { state: 'failed', reason: message, retry };
  }
  if (hardware.isSuccess && !unit?.system_gid) {
    const reason = translate('wecouldnotfindaunit');
    return { state: 'failed', reason, retry: () => void hardware.refetch() };
  }
  if (isRented && ownRental) return { state: 'rented', rentalId: ownRental.id };

  const isWaiting =
    needed.some(({ isLoading }) => isLoading) ||
    (ownRentals.isFetching && !ownRentals.isFetchedAfterMount);
  if (!unit || !system.data || !rates.isSuccess || isWaiting) return { state: 'loading' };
  if (isRented) return { state: 'in use', unit };

  return {
    state: 'ready',
    found: {
      unit,
      system: system.data,
      rates: rates.data ?? [],
      tutorial: tutorial.data ?? [],
      network: network.data?.data?.[0],
      heldNetwork: heldNetwork.data?.data?.[0],
      memberships: memberships.data?.data ?? [],
    },
  };
}
