import { router } from 'expo-router';
import { useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { ServiceArea } from '@/maps/service-area';
import { RentalDetailsGrid } from '@/offer';
import type { Rental } from '@/services/records';
import { UniversalBackButton, useDisableGestures } from '@/shell/back-button';
import { AboveKeyboard } from '@/shell/components/AboveKeyboard';
import { BottomHeaderDual } from '@/shell/components/BottomHeaderDual';
import { BluetoothPermissionModal } from '@/shell/permissions';

import { ActiveRentalDetailsSkeleton } from '../active/ActiveRentalDetailsSkeleton';
import { Agreements, SIDES } from '../active/Agreements';
import { PromotionPage } from '../active/PromotionPage';
import { RentalTimer } from '../active/RentalTimer';
import { RideMap } from '../active/RideMap';
import { handleEndRental } from '../endRentalPress';
import { RunningRide } from '../RunningRide';
import { useAxaLock } from './useAxaLock';

/** A ride on a bike whose ring lock tells whether it is open. `id` is the rental's gid. */
export function AxaV2MidRental({ id }: { id: string }) {
  return (
    <View style={styles.screen}>
      <RunningRide id={id} skeleton={<ActiveRentalDetailsSkeleton />}>
        {rental => <AxaRide rental={rental} />}
      </RunningRide>
    </View>
  );
}

const details = ['tutorials', 'serviceArea', 'termsOfService'] as const;

function AxaRide({ rental }: { rental: Rental }) {
  const { t } = useAppTranslation();
  const lock = useAxaLock(rental);
  const [page, setPage] = useState<'promotion' | 'service area'>();
  const [openedAt] = useState(() => new Date());
  useDisableGestures(page !== undefined);
  const { id, start, startTime, hardware, system } = rental;
  const unit = { id: hardware?.id ?? '', systemGid: system?.id ?? '' };

  function open(other: typeof page) {
    Keyboard.dismiss();
    setPage(other);
  }
  return (
    <>
      {page === 'promotion' && <PromotionPage onBack={() => setPage(undefined)} />}
      {/* Hidden, not removed: it keeps the voucher. */}
      <View style={page ? styles.hidden : styles.screen}>
        <RideMap rental={rental} />
        <AboveKeyboard>
          <ScrollView
            showsVerticalScrollIndicator={false}
            keyboardShouldPersistTaps="handled"
            automaticallyAdjustKeyboardInsets
            contentContainerStyle={styles.content}
          >
            <RentalTimer startTime={start?.time || startTime || openedAt} style={styles.timer} />
            <Agreements rental={rental} alwaysShowsCard onLearnMore={() => open('promotion')} />
            <RentalDetailsGrid
              visibleItems={details}
              onTutorialPress={() => router.push({ pathname: '/tutorial/[id]', params: unit })}
              onServiceAreaPress={() => open('service area')}
              onTosPress={() =>
                router.push({
                  pathname: '/tos/[id]',
                  params: { ...unit, systemOldId: String(system?.old_id ?? '') },
                })
              }
            />
          </ScrollView>
        </AboveKeyboard>
      </View>
      {page === 'service area' ? (
        <ServiceArea system_id={unit.systemGid} onClose={() => setPage(undefined)} />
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

const styles = StyleSheet.create({
  screen: { flex: 1 },
  hidden: { display: 'none' },
  content: { paddingVertical: 20, paddingHorizontal: SIDES },
  timer: { marginBottom: 16 },
});
