import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ServiceArea } from '@/maps/service-area';
import { Analytics } from '@/services/analytics';
import { useAuth } from '@/services/auth';
import type { Rental, RentalSystem } from '@/services/records';
import { UniversalBackButton, useBackAction, useDisableGestures } from '@/shell/back-button';
import { EndRentalStepFactory, RentalDetailsLayout, useStepFlow, WithSupport } from '@/steps';
import { useRentalVoucher } from '@/steps/kit/useRentalVoucher';

import { useEnding } from '../ending/useEnding';
import { openReceipt, openRide } from '../nextScreens';
import { chooseReturn } from './chooseReturn';
import { EndPhoto } from './EndPhoto';
import { ReturnBar } from './ReturnBar';
import { useEndPlace } from './useEndPlace';
import { useLockerDoor } from './useLockerDoor';
import { useLockReminder } from './useLockReminder';
import type { ReturnParams } from './useReport';
import { useUnopenedLock } from './useUnopenedLock';

type ReturnStepsProps = {
  params: ReturnParams;
  rental: Rental;
  system: RentalSystem | undefined;
  bikeRoomMac: string | undefined;
};

/** The steps that return a unit, the photo of it, and the end of the rental. */
export function ReturnSteps({ params, rental, system, bikeRoomMac }: ReturnStepsProps) {
  const { id, bleUnlockFailed, mayHaveOpened, damageReportCompleted, noDamageConfirmed } = params;
  const { hardware, billing } = rental;
  const { metadata } = useAuth().user;
  const [view, setView] = useState<'steps' | 'camera' | 'service area'>('steps');
  // Settings that come later than the steps no longer change them.
  const [withoutPhoto] = useState(system?.enable_photo_end_rental === false);
  const voucher = useRentalVoucher(rental, {
    onRefused: (code, reason) => void Analytics.trackVoucherError(code, reason, id),
  });
  const unlockMutation = useLockerDoor(rental);

  const { config, product } = chooseReturn(hardware ?? {}, {
    bleUnlockFailed,
    mayHaveOpened,
    bikeRoomMac,
    withoutPhoto,
    hasVoucher: Boolean(billing?.coupon?.id),
    isHullChecked: damageReportCompleted,
  });
  const { findPlace, handleLocationResolved } = useEndPlace(id, system);
  const ending = useEnding({ rental, system, product, params, findPlace });
  const { phase, isEnding, handleEndRentalAfterPhoto } = ending;

  const { flow, stepProps, barContent } = useStepFlow(config, {
    // A lock may tell late that it is closed.
    onCameraClick: withoutPhoto || isEnding ? undefined : () => setView('camera'),
    onAllDone: () => void handleEndRentalAfterPhoto(),
    onRetry: step => void Analytics.track('End Rental Retry Clicked', { rental_id: id, step }),
    onContinue() {
      void Analytics.track('Location Check Continue Despite Error', {
        rental_id: id,
        user_id: metadata.id,
        timestamp: new Date().toISOString(),
      });
    },
    onCancel: () => openRide(id),
  });
  useLockReminder(rental, flow, view === 'camera');
  useUnopenedLock(params, flow, isEnding);

  // "Back" waits. The camera sees to that itself.
  useBackAction(isEnding && view !== 'camera' ? () => {} : undefined);
  // An iPhone's swipe asks no back action: it would leave the steps, the photo and an open lock.
  useDisableGestures(true);

  // Ended elsewhere, or by an earlier try whose answer never came.
  const isOver = phase.is === 'not begun' && rental.status === 'completed';

  // A locker that never opened holds nothing to return, so there is no step to report.
  const endWithoutSteps = useEffectEvent(() => {
    if (config.steps.length === 0 && !isOver) void handleEndRentalAfterPhoto();
  });
  useEffect(() => endWithoutSteps(), []);

  return (
    <WithSupport
      hidesHelp={view !== 'steps'}
      onOpen={() => void Analytics.track('End Rental Support Chat Opened', { rental_id: id })}
      leadOn={isOver ? () => openReceipt({ id }) : undefined}
    >
      {onSupportPress => (
        <>
          {view === 'service area' && (
            <ServiceArea system_id={rental.system?.id ?? ''} onClose={() => setView('steps')} />
          )}
          {view === 'camera' && (
            <EndPhoto
              product={product}
              needsAssessment={
                !params.earlyEndReported && (!damageReportCompleted || noDamageConfirmed === true)
              }
              isEnding={isEnding}
              onBack={() => setView('steps')}
              onWithoutPhoto={() => {
                setView('steps');
                void handleEndRentalAfterPhoto();
              }}
              onConfirm={photo => void handleEndRentalAfterPhoto(photo)}
            />
          )}
          {view === 'steps' && (
            <RentalDetailsLayout
              rental={rental}
              bar={
                <ReturnBar
                  params={params}
                  ending={ending}
                  content={barContent}
                  hardwareType={hardware?.hardware_product_name}
                  onSupportPress={onSupportPress}
                />
              }
            >
              <View style={styles.steps}>
                {config.steps.map(step => (
                  <EndRentalStepFactory
                    key={step.id}
                    {...stepProps(step)}
                    rental={rental}
                    hardwareProduct={hardware?.display_name ?? ''}
                    resolvedMacAddress={bikeRoomMac}
                    systemRequiresGPS={system?.use_user_device_gps === true}
                    unlockMutation={unlockMutation}
                    voucher={voucher}
                    onMapClick={() => setView('service area')}
                    onLocationResolved={handleLocationResolved}
                  />
                ))}
              </View>
            </RentalDetailsLayout>
          )}
          {view !== 'service area' && <UniversalBackButton />}
        </>
      )}
    </WithSupport>
  );
}

const styles = StyleSheet.create({ steps: { padding: 16 } });
