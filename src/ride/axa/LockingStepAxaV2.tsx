import { router } from 'expo-router';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppTranslation } from '@/localisation';
import type { Rental } from '@/services/records';
import { useBackgroundGeolocation } from '@/services/tracking';
import { UniversalBackButton } from '@/shell/back-button';
import { useNavigateWhenDone } from '@/shell/useNavigateWhenDone';
import {
  EndRentalStepFactory,
  RentalDetailsLayout,
  StepBar,
  StepsWithSupport,
  useStepFlow,
} from '@/steps';
import { EndRentalFlowSkeleton } from '@/steps/kit/EndRentalFlowSkeleton';

import { ActiveRentalLoader } from '../ActiveRentalLoader';
import { lockingStepsOf } from './lockingSteps';

/** The steps for locking a bike during a ride, without ending the rental. `id` is the rental's gid. */
export function LockingStepAxaV2({ id }: { id: string }) {
  return (
    <View style={styles.screen}>
      <ActiveRentalLoader id={id} skeleton={<EndRentalFlowSkeleton numSteps={2} />}>
        {rental => <LockingSteps rental={rental} />}
      </ActiveRentalLoader>
      <UniversalBackButton />
    </View>
  );
}

function LockingSteps({ rental }: { rental: Rental }) {
  const { id, hardware } = rental;
  const { t } = useAppTranslation();
  // Sends analytics events about inexact positions, with the rental's id.
  useBackgroundGeolocation({ rentalId: id });
  const [isLocked, setLocked] = useState(false);
  const { flow, stepProps, barContent } = useStepFlow(lockingStepsOf(hardware ?? {}), {
    onAllDone: () => setLocked(true),
    onCancel: () => router.replace({ pathname: '/rentalDetails/active/[id]', params: { id } }),
  });
  useNavigateWhenDone(isLocked, () =>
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
