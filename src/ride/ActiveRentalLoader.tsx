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

type ActiveRentalLoaderProps = {
  /** The rental's gid. */
  id: string;
  skeleton: ReactNode;
  children: (rental: Rental) => ReactNode;
};

/**
 * Loads an active rental for its screen. If the rental has ended, perhaps by support or on another phone,
 * the screen of ended rentals opens instead.
 */
export function ActiveRentalLoader({ id, skeleton, children }: ActiveRentalLoaderProps) {
  const { userToken } = useAuth().user;
  const procedures = useProcedures();
  const cache = useQueryClient();
  const listKey = procedures.rental.queryKey(activeRentalsInput());
  const { data, error, isFetching, refetch } = useQuery(
    procedures.rental.queryOptions(oneRentalInput(id), {
      // If the app opens with this screen, the stored sign-in has not been read yet.
      enabled: Boolean(userToken),
      // The home screen's list has usually loaded the rental already.
      initialData() {
        const listed = cache.getQueryData(listKey)?.data?.find(rental => rental.id === id);
        return listed && { data: [listed] };
      },
      initialDataUpdatedAt: () => cache.getQueryState(listKey)?.dataUpdatedAt,
    }),
  );
  useShownBackButton();

  useLockReport(useIsFocused(), state => {
    // If the lock failed to open at the start of the rental but opens now, the rental is no longer free.
    if (state === 'unlocked') void rentalReports.setLockOpened(id, 'ride');
  });

  const rental = data?.data?.[0];

  if (rental?.status === 'completed') {
    return <Redirect href={{ pathname: '/rentalDetails/end/[id]', params: { id } }} />;
  }
  // Once loaded, the rental stays on the screen, even if a later refetch fails.
  if (rental) return children(rental);
  if (!userToken || isFetching) return skeleton;
  return <Notice text={error?.message} onRetry={() => void refetch()} />;
}
