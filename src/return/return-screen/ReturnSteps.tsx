import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ServiceArea } from '@/maps/service-area';
import { Analytics } from '@/services/analytics';
import { UniversalBackButton } from '@/shell/back-button';
import { EndRentalStepFactory, RentalDetailsLayout, StepsWithSupport } from '@/steps';
import { useRentalVoucher } from '@/steps/kit/useRentalVoucher';

import { openReceipt } from '../nextScreens';
import { ReturnBar } from './ReturnBar';
import { ReturnPhotoCamera } from './ReturnPhotoCamera';
import { useReopenLocker } from './useReopenLocker';
import { type ReturnFlowOptions, useReturnFlow } from './useReturnFlow';

/** Leads the rider through the steps of a return and the photo of the unit, then ends the rental. */
export function ReturnSteps(props: ReturnFlowOptions) {
  const { params, rental, system, bikeRoomMac } = props;
  const { id } = params;
  const [view, setView] = useState<'steps' | 'camera' | 'service area'>('steps');
  const voucher = useRentalVoucher(rental, {
    onRefused: (code, reason) => void Analytics.trackVoucherError(code, reason, id),
  });
  const unlockMutation = useReopenLocker(rental);
  const { steps, ending, ...flow } = useReturnFlow(props, {
    isOpen: view === 'camera',
    open: () => setView('camera'),
  });

  return (
    <StepsWithSupport
      hidesHelpButton={view !== 'steps'}
      onChatOpen={() => void Analytics.track('End Rental Support Chat Opened', { rental_id: id })}
      isOver={flow.isAlreadyEnded}
      onOver={() => openReceipt({ id })}
    >
      {onSupportPress => (
        <>
          {view === 'service area' && (
            <ServiceArea system_id={rental.system?.id ?? ''} onClose={() => setView('steps')} />
          )}
          {view === 'camera' && (
            <ReturnPhotoCamera
              params={params}
              productKey={flow.productKey}
              ending={ending}
              onBack={() => setView('steps')}
            />
          )}
          {view === 'steps' && (
            <RentalDetailsLayout
              rental={rental}
              bar={
                <ReturnBar
                  params={params}
                  ending={ending}
                  content={flow.barContent}
                  hardwareType={rental.hardware?.hardware_product_name}
                  onSupportPress={onSupportPress}
                />
              }
            >
              {/* Undoing a step while the rental ends could open the locker again. */}
              <View pointerEvents={ending.isEnding ? 'none' : 'auto'} style={styles.steps}>
                {steps.map(step => (
                  <EndRentalStepFactory
                    key={step.id}
                    {...flow.stepProps(step)}
                    rental={rental}
                    hardwareProduct={rental.hardware?.display_name ?? ''}
                    resolvedMacAddress={bikeRoomMac}
                    systemRequiresGPS={system?.use_user_device_gps === true}
                    unlockMutation={unlockMutation}
                    voucher={voucher}
                    onMapClick={() => setView('service area')}
                    onLocationResolved={flow.handleLocationResolved}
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

const styles = StyleSheet.create({ steps: { padding: 16 } });
