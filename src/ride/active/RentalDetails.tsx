import { Redirect } from 'expo-router';
import { useEffect } from 'react';
import { View } from 'react-native';

import { useRoomLock } from '@/rental/useRoomLock';
import { Analytics } from '@/services/analytics';
import type { Rental } from '@/services/records';
import { UniversalBackButton } from '@/shell/back-button';
import { useAppLifecycle } from '@/steps/kit/useAppLifecycle';

import { ActiveRentalLoader } from '../ActiveRentalLoader';
import { lockKindOf } from '../locks/lockKind';
import { ActiveRentalDetailsSkeleton } from './ActiveRentalDetailsSkeleton';
import { RideInfo } from './RideInfo';

/** The screen of an active rental. `id` is the rental's gid. */
export function RentalDetails({ id }: { id: string }) {
  useAppLifecycle('active_rental', { rental_id: id });
  useEffect(() => void Analytics.trackScreenView('Active Rental', { rental_id: id }), [id]);

  return (
    <View style={{ flex: 1 }}>
      <ActiveRentalLoader id={id} skeleton={<ActiveRentalDetailsSkeleton />}>
        {rental => <Ride rental={rental} />}
      </ActiveRentalLoader>
      <UniversalBackButton />
    </View>
  );
}

function Ride({ rental }: { rental: Rental }) {
  const { hardware } = rental;
  const { data: roomLock } = useRoomLock(rental);
  const lock = lockKindOf(hardware ?? {}, roomLock?.rideMac);

  if (lock.type === 'axa') {
    const params = { id: rental.id };
    return <Redirect href={{ pathname: '/rentalDetails/active/axa/v2/[id]', params }} />;
  }
  return <RideInfo rental={rental} lock={lock} />;
}
