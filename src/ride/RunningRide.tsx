import { useQuery, useQueryClient } from '@tanstack/react-query';
import { Redirect, useIsFocused } from 'expo-router';
import type { ReactNode } from 'react';

import { useAuth } from '@/services/auth';
import { useLockReport } from '@/services/locks';
import { activeRentalsInput, oneRentalInput, useProcedures } from '@/services/procedures';
import type { Rental } from '@/services/records';
import { rentalReports } from '@/services/rental-reports';
import { useShownBackButton } from '@/shell/back-button';
import { Notice } from '@/shell/components/Notice';

type RunningRideProps = {
  /** The rental's gid. */
  id: string;
  /** Stands in while the rental loads. */
  skeleton: ReactNode;
  children: (rental: Rental) => ReactNode;
};

/**
 * The screen of one running rental. One that is over, perhaps ended by support or on another phone,
 * leads to what it cost as soon as this screen is in front.
 */
export function RunningRide({ id, skeleton, children }: RunningRideProps) {
  const { userToken } = useAuth().user;
  const procedures = useProcedures();
  const cache = useQueryClient();
  const listKey = procedures.rental.queryKey(activeRentalsInput());
  const { data, error, isFetching, refetch } = useQuery(
    procedures.rental.queryOptions(oneRentalInput(id), {
      // An address opened directly is here before the phone has said who rides.
      enabled: Boolean(userToken),
      // The home knows it already.
      initialData() {
        const listed = cache.getQueryData(listKey)?.data?.find(rental => rental.id === id);
        return listed && { data: [listed] };
      },
      initialDataUpdatedAt: () => cache.getQueryState(listKey)?.dataUpdatedAt,
    }),
  );
  useShownBackButton();

  useLockReport(useIsFocused(), state => {
    // Perhaps long after the start had given it up. From now on the ride is one.
    if (state === 'unlocked') void rentalReports.setLockOpened(id, 'ride');
  });

  const rental = data?.data?.[0];

  if (rental?.status === 'completed') {
    return <Redirect href={{ pathname: '/rentalDetails/end/[id]', params: { id } }} />;
  }
  // What arrived once stays, also when a later request fails.
  if (rental) return children(rental);
  if (!userToken || isFetching) return skeleton;
  return <Notice text={error?.message} onRetry={() => void refetch()} />;
}
