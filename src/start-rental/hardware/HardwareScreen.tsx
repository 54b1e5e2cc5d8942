import { Redirect } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { Analytics } from '@/services/analytics';
import { UniversalBackButton, useShownBackButton } from '@/shell/back-button';
import { Notice } from '@/shell/components/Notice';
import { goHome } from '@/shell/goHome';

import type { LinkedChoices } from '../choices/useChoices';
import { useUnit } from '../choices/useUnit';
import { RentalDetailsSheetLayout } from '../sheet/RentalDetailsSheetLayout';
import { StartRentalDetailsSkeleton } from './StartRentalDetailsSkeleton';
import { UnavailableHardwareUI } from './UnavailableHardwareUI';
import { UnitToRent } from './UnitToRent';

/** One unit, from what it costs to the press on "Rent". `id` is its gid. */
export function HardwareScreen({ id, linked }: { id: string; linked: LinkedChoices }) {
  const { tc } = useAppTranslation();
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
      {answer.state === 'in use' && (
        <RentalDetailsSheetLayout
          hardware={answer.unit}
          buttonTitle={tc('button.goBack')}
          onButtonPress={() => goHome()}
        >
          <UnavailableHardwareUI productName={answer.unit.hardware_product?.name ?? ''} />
        </RentalDetailsSheetLayout>
      )}
      {answer.state === 'ready' && <UnitToRent found={answer.found} linked={linked} />}
      <UniversalBackButton />
    </View>
  );
}
