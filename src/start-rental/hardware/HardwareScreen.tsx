import { Redirect } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { Analytics } from '@/services/analytics';
import { UniversalBackButton, useShownBackButton } from '@/shell/back-button';
import { Notice } from '@/shell/components/Notice';
import { GuardNextContent } from '@/shell/DoubleTapGuard';
import { goHome } from '@/shell/goHome';

import type { LinkedChoices } from '../choices/useRentalChoices';
import { useUnitForRent } from '../choices/useUnitForRent';
import { RentalDetailsSheetLayout } from '../sheet/RentalDetailsSheetLayout';
import { StartRentalDetailsSkeleton } from './StartRentalDetailsSkeleton';
import { UnavailableHardwareUI } from './UnavailableHardwareUI';
import { UnitToRent } from './UnitToRent';

type HardwareScreenProps = {
  /** The unit's gid. */
  id: string;
  linkedChoices: LinkedChoices;
};

/** The screen of one unit, with "Rent" if it is free. */
export function HardwareScreen({ id, linkedChoices }: HardwareScreenProps) {
  const { tc } = useAppTranslation();
  const unitState = useUnitForRent(id);
  useShownBackButton();

  const trackView = useEffectEvent(() => {
    // Usually empty, as the unit is still loading when the screen opens.
    const hardware_type =
      unitState.status === 'ready' ? unitState.unitForRent.unit.hardware_product?.name : '';
    void Analytics.trackScreenView('Hardware Details', { hardware_id: id, hardware_type });
  });
  useEffect(() => trackView(), []);

  if (unitState.status === 'rented by rider') {
    return (
      <Redirect
        href={{ pathname: '/rentalDetails/active/[id]', params: { id: unitState.rentalId } }}
      />
    );
  }
  return (
    <View style={{ flex: 1 }}>
      {unitState.status === 'loading' && <StartRentalDetailsSkeleton />}
      {unitState.status === 'failed' && (
        <Notice text={unitState.reason} onRetry={unitState.retry} />
      )}
      {unitState.status === 'rented by others' && (
        <RentalDetailsSheetLayout
          hardware={unitState.unit}
          buttonTitle={tc('button.goBack')}
          onButtonPress={() => goHome()}
        >
          {/* When the unit becomes free, "Rent" takes the place of "Go Back": a late press must not rent. */}
          <GuardNextContent />
          <UnavailableHardwareUI productName={unitState.unit.hardware_product?.name ?? ''} />
        </RentalDetailsSheetLayout>
      )}
      {unitState.status === 'ready' && (
        <UnitToRent unitForRent={unitState.unitForRent} linkedChoices={linkedChoices} />
      )}
      <UniversalBackButton />
    </View>
  );
}
