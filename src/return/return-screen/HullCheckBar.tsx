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

/** Asks whether the returned kayak is damaged. Either answer opens the camera of the hull check. */
export function HullCheckBar({ params, step, onDone }: HullCheckBarProps) {
  const { tc } = useAppTranslation();

  const openHullCheck = (answer: Partial<HullCheckParams>) =>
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
        openHullCheck({ user_reported_no_damage: true });
      }}
      secondaryButtonText={tc('rentalDetailsLayout.reportDamage')}
      onSecondaryButtonPress={() => openHullCheck({ user_report_damage: true })}
    />
  );
}
