import { useQuery } from '@tanstack/react-query';
import { Redirect } from 'expo-router';
import { useEffect } from 'react';
import { View } from 'react-native';

import { Analytics } from '@/services/analytics';
import { useProcedures } from '@/services/procedures';
import type { Rental } from '@/services/records';
import { UniversalBackButton, useShownBackButton } from '@/shell/back-button';
import { useAppLifecycle } from '@/steps/kit/useAppLifecycle';

import { RideFailure } from '../RideFailure';
import { isBikeRack, lockKindOf } from '../locks/lockKind';
import { useRide } from '../useRide';
import { ActiveRentalDetailsSkeleton } from './ActiveRentalDetailsSkeleton';
import { RideInfo } from './RideInfo';

/** One running rental. `id` is its gid. */
export function RentalDetails({ id }: { id: string }) {
  const ride = useRide(id);
  useShownBackButton();
  useAppLifecycle('active_rental', { rental_id: id });
  useEffect(() => void Analytics.trackScreenView('Active Rental', { rental_id: id }), [id]);

  return (
    <View style={{ flex: 1 }}>
      {ride.state === 'loading' && <ActiveRentalDetailsSkeleton />}
      {ride.state === 'failed' && <RideFailure onRetry={ride.retry} />}
      {ride.state === 'known' && <Ride rental={ride.rental} />}
      <UniversalBackButton />
    </View>
  );
}

function Ride({ rental }: { rental: Rental }) {
  const { hardware } = rental;
  const procedures = useProcedures();
  const { data: rack } = useQuery(
    procedures.hardware.queryOptions(
      { params: { hardware_id: [hardware?.id ?? ''] } },
      { enabled: Boolean(hardware?.id && isBikeRack(hardware)) },
    ),
  );
  const lock = lockKindOf(hardware ?? {}, rack?.data?.[0]);

  if (lock.by === 'axa') {
    const params = { id: rental.id };
    return <Redirect href={{ pathname: '/rentalDetails/active/axa/v2/[id]', params }} />;
  }
  return <RideInfo rental={rental} lock={lock} />;
}
