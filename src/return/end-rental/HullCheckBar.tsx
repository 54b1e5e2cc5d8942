import type { EndRentalStepConfig } from '@/catalogue/endRental.types';
import { useAppTranslation } from '@/localisation';
import { type HullCheckParams, hullCheckRoute } from '@/rental/routes';
import { BottomHeaderDual } from '@/shell/components/BottomHeaderDual';
import { brand } from '@/theme/brand';

type HullCheckBarProps = {
  rentalId: string;
  step: EndRentalStepConfig;
  onDone: () => void;
};

/** Has the kayak come back sound? Both answers lead to its photo. */
export function HullCheckBar({ rentalId, step, onDone }: HullCheckBarProps) {
  const { tc } = useAppTranslation();

  const open = (answer: Partial<HullCheckParams>) =>
    hullCheckRoute.open({ rental_id: rentalId, source: 'endRental', ...answer }, 'navigate');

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
