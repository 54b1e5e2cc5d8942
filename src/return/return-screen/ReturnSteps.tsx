import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ServiceArea } from '@/maps/service-area';
import { Analytics } from '@/services/analytics';
import { useAuth } from '@/services/auth';
import type { Rental, RentalSystem } from '@/services/records';
import { UniversalBackButton, useBackAction, useDisableGestures } from '@/shell/back-button';
import { EndRentalStepFactory, RentalDetailsLayout, StepsWithSupport, useStepFlow } from '@/steps';
import { useRentalVoucher } from '@/steps/kit/useRentalVoucher';

import { useEnding } from '../ending/useEnding';
import { openReceipt, openRide } from '../nextScreens';
import { chooseReturnSteps } from './chooseReturnSteps';
import { ReturnBar } from './ReturnBar';
import { ReturnPhotoCamera } from './ReturnPhotoCamera';
import { useEndCoordinates } from './useEndCoordinates';
import { useLockReminder } from './useLockReminder';
import { useReopenLocker } from './useReopenLocker';
import { useRestartForUnopenedLock } from './useRestartForUnopenedLock';
import type { ReturnParams } from './useReturnParams';

type ReturnStepsProps = {
  params: ReturnParams;
  rental: Rental;
  system: RentalSystem | undefined;
  /** The Bluetooth address of the lock of the room that the bike's rack stands in. */
  bikeRoomMac: string | undefined;
};

/** Leads the rider through the steps of a return and the photo of the unit, then ends the rental. */
export function ReturnSteps({ params, rental, system, bikeRoomMac }: ReturnStepsProps) {
  const { id, damageReportCompleted, noDamageConfirmed } = params;
  const { hardware, billing } = rental;
  const { metadata } = useAuth().user;
  const [view, setView] = useState<'steps' | 'camera' | 'service area'>('steps');
  // Read only once: settings that load late must not change the steps that the rider has begun.
  const [skipsPhoto] = useState(system?.enable_photo_end_rental === false);
  const voucher = useRentalVoucher(rental, {
    onRefused: (code, reason) => void Analytics.trackVoucherError(code, reason, id),
  });
  const unlockMutation = useReopenLocker(rental);

  const { config, productKey } = chooseReturnSteps(hardware ?? {}, {
    bleUnlockFailed: params.bleUnlockFailed,
    mayHaveOpened: params.mayHaveOpened,
    bikeRoomMac,
    skipsPhoto,
    hasVoucher: Boolean(billing?.coupon?.id),
    isHullChecked: damageReportCompleted,
  });
  const { findEndCoordinates, handleLocationResolved } = useEndCoordinates(id, system);
  const ending = useEnding({ rental, system, productKey, params, findEndCoordinates });
  const { phase, isEnding, handleEndRentalAfterPhoto } = ending;

  const { flow, stepProps, barContent } = useStepFlow(config, {
    // A lock that reports late must not open the camera again while the rental is ending.
    onCameraClick: skipsPhoto || isEnding ? undefined : () => setView('camera'),
    onAllDone: () => void handleEndRentalAfterPhoto(),
    onRetry: step => void Analytics.track('End Rental Retry Clicked', { rental_id: id, step }),
    onContinue: () => trackContinuedDespiteLocation(id, metadata.id),
    onCancel: () => openRide(id),
  });
  useLockReminder(rental, flow, { isCameraOpen: view === 'camera' });
  useRestartForUnopenedLock(params, flow, { isEnding });

  // The camera has its own back action.
  const ignoresBack = isEnding && view !== 'camera';
  useBackAction(ignoresBack ? () => {} : undefined);
  // An iPhone's back swipe runs no back action, and would leave the return with its lock open.
  useDisableGestures(true);

  // Ended by support, or by an earlier request whose answer was lost.
  const isAlreadyEnded = phase === 'not begun' && rental.status === 'completed';

  // The return of a locker that never opened has no steps: its rental ends as soon as the screen opens.
  const endWithoutSteps = useEffectEvent(() => {
    if (config.steps.length === 0 && !isAlreadyEnded) void handleEndRentalAfterPhoto();
  });
  useEffect(() => endWithoutSteps(), []);

  // Riders who have reported a problem have already told how the unit looks.
  const isDamageReported = damageReportCompleted && !noDamageConfirmed;
  const needsAssessment = !params.earlyEndReported && !isDamageReported;

  return (
    <StepsWithSupport
      hidesHelpButton={view !== 'steps'}
      onChatOpen={() => void Analytics.track('End Rental Support Chat Opened', { rental_id: id })}
      openNextScreen={isAlreadyEnded ? () => openReceipt({ id }) : undefined}
    >
      {onSupportPress => (
        <>
          {view === 'service area' && (
            <ServiceArea system_id={rental.system?.id ?? ''} onClose={() => setView('steps')} />
          )}
          {view === 'camera' && (
            <ReturnPhotoCamera
              productKey={productKey}
              needsAssessment={needsAssessment}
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
    </StepsWithSupport>
  );
}

function trackContinuedDespiteLocation(rental_id: string, user_id?: string | null) {
  const timestamp = new Date().toISOString();
  void Analytics.track('Location Check Continue Despite Error', { rental_id, user_id, timestamp });
}

const styles = StyleSheet.create({ steps: { padding: 16 } });
