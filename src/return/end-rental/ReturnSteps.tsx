import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ChatWebView } from '@/account/support-chat/ChatWebView';
import type { StepId } from '@/catalogue/endRental.types';
import { ServiceArea } from '@/maps/service-area';
import { type EndRentalParams, rentalReceiptRoute } from '@/rental/routes';
import { Analytics } from '@/services/analytics';
import { useAuth } from '@/services/auth';
import type { Rental, RentalSystem } from '@/services/records';
import { UniversalBackButton } from '@/shell/back-button';
import {
  EndRentalStepFactory,
  RentalDetailsLayout,
  stateOf,
  useStepFlow,
  type StepFlowState,
} from '@/steps';
import { DetectInactivity, UniversalHelpButton } from '@/steps/kit';

import { useEnding } from '../ending/useEnding';
import { chooseReturn } from './chooseReturn';
import { EndPhoto } from './EndPhoto';
import { openRide } from './openRide';
import { ReturnBar } from './ReturnBar';
import { useEndPlace } from './useEndPlace';
import { useLockerDoor } from './useLockerDoor';
import { useLockReminder } from './useLockReminder';
import { useReturnVoucher } from './useReturnVoucher';

type ReturnStepsProps = {
  params: EndRentalParams;
  rental: Rental;
  system: RentalSystem | undefined;
  /** The system's settings are here, or will not come. */
  isSystemKnown: boolean;
  bikeRoomMac: string | undefined;
};

const CAMERA_DELAY_MS = 300;
const INACTIVE_AFTER_SECONDS = 20;

/** The steps that return a unit, the photo of it, and the end of the rental. */
export function ReturnSteps({ params, rental, system, ...circumstances }: ReturnStepsProps) {
  const { id, bleUnlockFailed, damageReportCompleted, noDamageConfirmed } = params;
  const { hardware, billing } = rental;
  const { metadata } = useAuth().user;
  const [layer, setLayer] = useState<'camera' | 'service area'>();
  const [photo, setPhoto] = useState('');
  const [support, setSupport] = useState<'offered' | 'open'>();
  const [isHullCheckUndone, setHullCheckUndone] = useState(false);
  const voucher = useReturnVoucher(rental);
  const unlockMutation = useLockerDoor(rental);

  const withoutPhoto = system?.enable_photo_end_rental === false;
  const { config, product } = chooseReturn(hardware ?? {}, {
    bleUnlockFailed,
    bikeRoomMac: circumstances.bikeRoomMac,
    hasVoucher: Boolean(billing?.coupon?.id),
  });
  const { findPlace, handleLocationResolved } = useEndPlace(id, system);
  const ending = useEnding({ rental, system, product, params, findPlace });
  const { phase, handleEndRentalAfterPhoto } = ending;

  const { flow, stepProps, barContent, handleStepComplete } = useStepFlow(config, {
    withoutPhoto,
    onCameraClick: withoutPhoto ? undefined : () => setLayer('camera'),
    onComplete(stepId, completed, before) {
      if (stepId === 'lockOmniPadlock' && !withoutPhoto) {
        setLayer('camera');
        return true;
      }
      if (stepId === 'lockOmniPadlock' || (completed && isDone(before, stepId))) {
        void handleEndRentalAfterPhoto();
        return true;
      }
      if (stepId === 'damageReport' && !completed) setHullCheckUndone(true);
      if (stepId === 'location' && completed && bleUnlockFailed && !withoutPhoto) {
        setTimeout(() => setLayer('camera'), CAMERA_DELAY_MS);
      }
      return false;
    },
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
  useLockReminder(flow, layer === 'camera');

  // Ended elsewhere, or by an earlier try whose answer never came.
  const isOver = phase.is === 'not begun' && rental.status === 'completed';
  useEffect(() => {
    if (isOver) rentalReceiptRoute.open({ id });
  }, [isOver, id]);

  // Some returns leave nothing to press: of a locker that never opened, or where the one step left
  // was a photo that the system does not want.
  const end = useEffectEvent(() => void handleEndRentalAfterPhoto());
  const hasNothingLeft =
    phase.is === 'not begun' && !isOver && circumstances.isSystemKnown && isDone(flow);
  useEffect(() => {
    if (hasNothingLeft) end();
  }, [hasNothingLeft]);

  function openSupport() {
    void Analytics.track('End Rental Support Chat Opened', { rental_id: id });
    setSupport('open');
  }

  if (layer === 'service area') {
    return <ServiceArea system_id={rental.system?.id ?? ''} onClose={() => setLayer(undefined)} />;
  }

  const isEnding = phase.is === 'under way' || phase.is === 'over';
  const isReported = params.earlyEndReported || (damageReportCompleted && !noDamageConfirmed);

  return (
    <DetectInactivity
      timeoutSeconds={INACTIVE_AFTER_SECONDS}
      onInactivityDetected={() => setSupport(now => now ?? 'offered')}
    >
      {layer === 'camera' ? (
        <EndPhoto
          product={product}
          photo={photo}
          onPhoto={setPhoto}
          needsAssessment={!isReported}
          isEnding={isEnding}
          onBack={() => setLayer(undefined)}
          onWithoutPhoto={() => {
            setLayer(undefined);
            void handleEndRentalAfterPhoto();
          }}
          onConfirm={confirmed => {
            handleStepComplete('photo', true);
            void handleEndRentalAfterPhoto(confirmed);
          }}
        />
      ) : (
        <>
          <RentalDetailsLayout
            hardware={{
              number: hardware?.number,
              type: hardware?.hardware_product_name,
              system_gid: rental.system?.id,
            }}
            bar={
              <ReturnBar
                content={barContent}
                ending={ending}
                params={params}
                isHullChecked={damageReportCompleted && !isHullCheckUndone}
                hardwareType={hardware?.hardware_product_name}
                onSupportPress={support === 'offered' ? openSupport : undefined}
              />
            }
          >
            <View style={styles.steps}>
              {flow.config?.steps.map(step => (
                <EndRentalStepFactory
                  key={step.id}
                  {...stepProps(step)}
                  rental={rental}
                  hardwareProduct={hardware?.display_name ?? ''}
                  resolvedMacAddress={circumstances.bikeRoomMac}
                  systemRequiresGPS={system?.use_user_device_gps === true}
                  photo={step.componentType === 'photo' ? photo : undefined}
                  unlockMutation={unlockMutation}
                  voucher={voucher}
                  onMapClick={openServiceArea}
                  onLocationResolved={handleLocationResolved}
                />
              ))}
            </View>
          </RentalDetailsLayout>
          <View style={styles.help}>
            <UniversalHelpButton onClick={openSupport} />
          </View>
        </>
      )}
      <UniversalBackButton />
      <ChatWebView
        chatOpen={support === 'open'}
        showIcon={false}
        onClose={() => setSupport(undefined)}
      />
    </DetectInactivity>
  );

  function openServiceArea() {
    setLayer('service area');
  }
}

/** Nothing is left to do, not even a photo to confirm. `finished` is about to be done. */
function isDone({ config, ...flow }: StepFlowState, finished?: StepId) {
  const steps = config?.steps;
  return (
    steps !== undefined &&
    steps.every(({ id }) => id !== 'photo' && (id === finished || stateOf(flow, id).completed))
  );
}

const styles = StyleSheet.create({
  steps: { padding: 16 },
  help: { position: 'absolute', top: '0.1%', right: '10%', width: 72 },
});
