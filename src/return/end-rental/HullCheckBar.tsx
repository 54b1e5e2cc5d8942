import { useEffect, useEffectEvent } from 'react';

import type { EndRentalStepConfig } from '@/catalogue/endRental.types';
import { useAppTranslation } from '@/localisation';
import {
  earlyEndOf,
  type EndRentalParams,
  type ReportIssueParams,
  reportIssueRoute,
} from '@/rental/routes';
import { BottomHeaderDual } from '@/shell/components/BottomHeaderDual';
import { brand } from '@/theme/brand';

type HullCheckBarProps = {
  step: EndRentalStepConfig;
  onDone: () => void;
  params: EndRentalParams;
  /** The rider is back from the hull check. */
  isChecked?: boolean;
};

/** Has the kayak come back sound? Both answers lead to its photo. */
export function HullCheckBar({ step, onDone, params, isChecked = false }: HullCheckBarProps) {
  const { tc } = useAppTranslation();

  const completeStep = useEffectEvent(onDone);
  useEffect(() => {
    if (isChecked) completeStep();
  }, [isChecked]);

  function open(answer: Partial<ReportIssueParams>) {
    const route = { rental_id: params.id, source: 'endRental', ...answer, ...earlyEndOf(params) };
    reportIssueRoute.open(route, 'navigate');
  }

  return (
    <BottomHeaderDual
      headerText={step.props?.stepName ?? ''}
      primaryButtonText={tc('rentalDetailsLayout.noDamage')}
      primaryButtonBackgroundColor={brand.teal}
      onPrimaryButtonPress={() => {
        onDone();
        open({ user_reported_no_damage: true });
      }}
      secondaryButtonText={tc('rentalDetailsLayout.reportDamage')}
      onSecondaryButtonPress={() => open({ user_report_damage: true })}
    />
  );
}
