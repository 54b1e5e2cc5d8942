import { router } from 'expo-router';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppTranslation } from '@/localisation';
import type { Rental } from '@/services/records';
import { useBackgroundGeolocation } from '@/services/tracking';
import { UniversalBackButton } from '@/shell/back-button';
import { useLeadOn } from '@/shell/useLeadOn';
import {
  EndRentalStepFactory,
  RentalDetailsLayout,
  StepBar,
  StepsWithSupport,
  useStepFlow,
} from '@/steps';
import { EndRentalFlowSkeleton } from '@/steps/kit/EndRentalFlowSkeleton';

import { RunningRide } from '../RunningRide';
import { lockingStepsOf } from './lockingSteps';

/** Locks a bike in the middle of a ride, which goes on. `id` is the rental's gid. */
export function LockingStepAxaV2({ id }: { id: string }) {
  return (
    <View style={styles.screen}>
      <RunningRide id={id} skeleton={<EndRentalFlowSkeleton numSteps={2} />}>
        {rental => <LockingSteps rental={rental} />}
      </RunningRide>
      <UniversalBackButton />
    </View>
  );
}

function LockingSteps({ rental }: { rental: Rental }) {
  const { id, hardware } = rental;
  const { t } = useAppTranslation();
  // For its reports of inexact positions, which name the rental.
  useBackgroundGeolocation({ rentalId: id });
  const [isLocked, setLocked] = useState(false);
  const { flow, stepProps, barContent } = useStepFlow(lockingStepsOf(hardware ?? {}), {
    onAllDone: () => setLocked(true),
    onCancel: () => router.replace({ pathname: '/rentalDetails/active/[id]', params: { id } }),
  });
  useLeadOn(isLocked, () =>
    router.replace({ pathname: '/rentalDetails/active/axa/v2/[id]', params: { id } }),
  );

  return (
    <StepsWithSupport>
      {onSupportPress => (
        <RentalDetailsLayout
          rental={rental}
          bar={
            <StepBar
              content={barContent}
              // The rental goes on.
              title={t('rental.lockBike')}
              hardwareType={hardware?.hardware_product_name}
              onSupportPress={onSupportPress}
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
              />
            ))}
          </View>
        </RentalDetailsLayout>
      )}
    </StepsWithSupport>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  steps: { padding: 16 },
});
