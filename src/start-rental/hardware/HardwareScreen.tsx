import { Redirect } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';

import { Analytics } from '@/services/analytics';
import { UniversalBackButton, useShownBackButton } from '@/shell/back-button';
import { Notice } from '@/shell/components/Notice';

import { StartRentalDetailsSkeleton } from './StartRentalDetailsSkeleton';
import { UnitToRent } from './UnitToRent';
import type { LinkedChoices } from './useChoices';
import { useUnit } from './useUnit';

/** One unit, from what it costs to the press on "Rent". `id` is its gid. */
export function HardwareScreen({ id, linked }: { id: string; linked: LinkedChoices }) {
  const answer = useUnit(id);
  useShownBackButton();

  const noteView = useEffectEvent(() => {
    const hardware_type = answer.state === 'ready' ? answer.found.unit.hardware_product?.name : '';
    void Analytics.trackScreenView('Hardware Details', { hardware_id: id, hardware_type });
  });
  useEffect(() => noteView(), []);

  if (answer.state === 'rented') {
    return (
      <Redirect
        href={{ pathname: '/rentalDetails/active/[id]', params: { id: answer.rentalId } }}
      />
    );
  }
  return (
    <View style={{ flex: 1 }}>
      {answer.state === 'loading' && <StartRentalDetailsSkeleton />}
      {answer.state === 'failed' && <Notice text={answer.reason} onRetry={answer.retry} />}
      {answer.state === 'ready' && <UnitToRent found={answer.found} linked={linked} />}
      <UniversalBackButton />
    </View>
  );
}
