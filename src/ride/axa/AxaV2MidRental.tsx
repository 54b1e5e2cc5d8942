import { Redirect, router } from 'expo-router';
import { useState } from 'react';
import { Keyboard, View } from 'react-native';

import { getHardwareVendorIdToEndRentalConfig } from '@/catalogue/endRentalConfigs';
import { useAppTranslation } from '@/localisation';
import { ServiceArea } from '@/maps/service-area';
import { RentalDetailsGrid } from '@/offer';
import type { Rental } from '@/services/records';
import { UniversalBackButton } from '@/shell/back-button';
import { BottomHeaderDual } from '@/shell/components/BottomHeaderDual';
import { BluetoothPermissionModal } from '@/shell/permissions';

import { ActiveRentalDetailsSkeleton } from '../active/ActiveRentalDetailsSkeleton';
import { RidePage } from '../active/RidePage';
import { openTerms, openTutorial } from '../active/unitPages';
import { ActiveRentalLoader } from '../ActiveRentalLoader';
import { handleEndRental } from '../handleEndRental';
import { lockKindOf } from '../locks/lockKind';
import { useAxaLock } from './useAxaLock';

/** The screen of a ride on a bike with an AXA lock. `id` is the rental's gid. */
export function AxaV2MidRental({ id }: { id: string }) {
  return (
    <View style={{ flex: 1 }}>
      <ActiveRentalLoader id={id} skeleton={<ActiveRentalDetailsSkeleton />}>
        {rental => <RideWithCurrentLock rental={rental} />}
      </ActiveRentalLoader>
    </View>
  );
}

/** Starts anew with the new lock if support replaces the bike or its lock during the ride. */
function RideWithCurrentLock({ rental }: { rental: Rental }) {
  const { id, hardware } = rental;
  if (lockKindOf(hardware ?? {}).type !== 'axa') {
    return <Redirect href={{ pathname: '/rentalDetails/active/[id]', params: { id } }} />;
  }
  return <AxaRide key={getHardwareVendorIdToEndRentalConfig(hardware ?? {})} rental={rental} />;
}

const visibleDetails = ['tutorials', 'serviceArea', 'termsOfService'] as const;

function AxaRide({ rental }: { rental: Rental }) {
  const { t } = useAppTranslation();
  const lock = useAxaLock(rental);
  const [isAreaShown, setAreaShown] = useState(false);
  const { id, hardware, system } = rental;

  return (
    <>
      <RidePage rental={rental} alwaysShowsPaymentCard isCovered={isAreaShown}>
        <RentalDetailsGrid
          visibleItems={visibleDetails}
          onTutorialPress={() => openTutorial(rental)}
          onServiceAreaPress={() => {
            Keyboard.dismiss();
            setAreaShown(true);
          }}
          onTosPress={() => openTerms(rental)}
        />
      </RidePage>
      {isAreaShown ? (
        <ServiceArea system_id={system?.id ?? ''} onClose={() => setAreaShown(false)} />
      ) : (
        <>
          <BottomHeaderDual
            headerText={t('rental.rentalDetails')}
            secondaryButtonText={t('rental.endRental')}
            onSecondaryButtonPress={() =>
              handleEndRental(rental, {
                source: 'rentalDetailsAxa',
                hardwareType: hardware?.hardware_product_name ?? '',
                replacesScreen: true,
              })
            }
            primaryButtonText={t(lock.isOpen ? 'rental.lockBike' : 'rental.unlockBike')}
            isLoadingPrimary={lock.isBusy}
            onPrimaryButtonPress={lock.isOpen ? () => openLockingSteps(id) : lock.unlock}
          />
          <UniversalBackButton />
        </>
      )}
      <BluetoothPermissionModal {...lock.bluetooth} />
    </>
  );
}

function openLockingSteps(id: string) {
  router.replace({ pathname: '/rentalDetails/active/axa/v2/lockingSteps', params: { id } });
}
