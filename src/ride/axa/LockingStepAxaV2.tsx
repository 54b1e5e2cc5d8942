import { router } from 'expo-router';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ChatWebView } from '@/account/support-chat/ChatWebView';
import type { Rental } from '@/services/records';
import { UniversalBackButton } from '@/shell/back-button';
import { EndRentalStepFactory, RentalDetailsLayout, StepBar, useStepFlow } from '@/steps';
import { DetectInactivity } from '@/steps/kit/DetectInactivity';
import { EndRentalFlowSkeleton } from '@/steps/kit/EndRentalFlowSkeleton';
import { UniversalHelpButton } from '@/steps/kit/UniversalHelpButton';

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
  const { id, hardware, system } = rental;
  const [support, setSupport] = useState<'offered' | 'open'>();
  const { flow, stepProps, barContent } = useStepFlow(lockingStepsOf(hardware ?? {}), {
    onComplete(stepId, completed, { config }) {
      if (stepId !== config?.steps.at(-1)?.id || !completed) return;
      router.replace({ pathname: '/rentalDetails/active/axa/v2/[id]', params: { id } });
    },
    onCancel: () => router.replace({ pathname: '/rentalDetails/active/[id]', params: { id } }),
  });

  return (
    <DetectInactivity
      timeoutSeconds={20}
      onInactivityDetected={() => setSupport(now => now ?? 'offered')}
    >
      <RentalDetailsLayout
        hardware={{
          number: hardware?.number,
          type: hardware?.hardware_product_name ?? '',
          system_gid: system?.id ?? '',
        }}
        bar={
          <StepBar
            content={barContent}
            // The rental goes on.
            title="Locking"
            hardwareType={hardware?.hardware_product_name}
            onSupportPress={support === 'offered' ? () => setSupport('open') : undefined}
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
      <View style={styles.help}>
        <UniversalHelpButton onClick={() => setSupport('open')} />
      </View>
      <ChatWebView
        chatOpen={support === 'open'}
        showIcon={false}
        onClose={() => setSupport(undefined)}
      />
    </DetectInactivity>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  steps: { padding: 16 },
  help: { position: 'absolute', top: '0.1%', right: '10%', width: 72 },
});
