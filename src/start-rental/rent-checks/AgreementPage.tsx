import { DoubleTapGuard } from '@/shell/DoubleTapGuard';

import type { UnitForRent } from '../choices/useUnitForRent';
import { getTosTittle } from '../tutorial-and-terms/getTosTittle';
import { TutorialScreen } from '../tutorial-and-terms/TutorialScreen';
import { WebViewScreen } from '../tutorial-and-terms/WebViewScreen';
import type { RentChecks } from './useRentChecks';

type AgreementPageProps = { rentChecks: RentChecks; unitForRent: UnitForRent };

/** The tutorial or the terms, which the rider must agree to before the rental starts. */
export function AgreementPage({ rentChecks, unitForRent }: AgreementPageProps) {
  const { unit, system } = unitForRent;
  const agreement = { onAgree: rentChecks.handleAgree, isLoading: rentChecks.isBusy };

  return (
    // Each page gets its own DoubleTapGuard, which ignores presses at first. "I Agree" is in the same place
    // on both pages, so a double tap would otherwise accept the terms unseen.
    <DoubleTapGuard key={rentChecks.shownAgreement}>
      {rentChecks.shownAgreement === 'tutorial' ? (
        <TutorialScreen
          hardwareGid={unit.id}
          systemGid={unit.system_gid ?? ''}
          onBack={rentChecks.closeAgreement}
          agreement={agreement}
        />
      ) : (
        <WebViewScreen
          systemOldId={system.id ?? ''}
          onBack={rentChecks.closeAgreement}
          agreement={{ ...agreement, productName: getTosTittle(unit.hardware_product?.name ?? '') }}
        />
      )}
    </DoubleTapGuard>
  );
}
