import type { EndRentalStepConfig } from '@/catalogue/endRental.types';
import { useAppTranslation } from '@/localisation';
import { type EndRentalParams, type HullCheckParams, hullCheckRoute } from '@/rental/routes';
import { BottomHeaderDual } from '@/shell/components/BottomHeaderDual';
import { brand } from '@/theme/brand';

type HullCheckBarProps = {
  params: EndRentalParams;
  step: EndRentalStepConfig;
  onDone: () => void;
};

/** Has the kayak come back sound? Both answers lead to its photo. */
export function HullCheckBar({ params, step, onDone }: HullCheckBarProps) {
  const { tc } = useAppTranslation();

  const open = (answer: Partial<HullCheckParams>) =>
    hullCheckRoute.open(
      { ...params, rental_id: params.id, source: 'endRental', ...answer },
      'navigate',
    );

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
