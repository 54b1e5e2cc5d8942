import { useAppTranslation } from '@/localisation';
import { type EndRentalParams, endRentalRoute } from '@/rental/routes';
import { UniversalBackButton, useShownBackButton } from '@/shell/back-button';
import { Notice } from '@/shell/components/Notice';
import { RentalDetailsLayout, RetryBar } from '@/steps';
import { EndRentalFlowSkeleton } from '@/steps/kit';

import { openRide } from './openRide';
import { ReturnSteps } from './ReturnSteps';
import { useOpening } from './useOpening';
import { useReport } from './useReport';
import { useReturnedRental } from './useReturnedRental';

/** Where a rider returns a unit. */
export function EndRental() {
  const { params, setLockOpened } = useReport(endRentalRoute.useParams());
  useShownBackButton();
  if (!params) return <EndRentalFlowSkeleton />;
  return <Return params={params} onLockOpened={setLockOpened} />;
}

type ReturnProps = { params: EndRentalParams; onLockOpened: () => void };

function Return({ params, onLockOpened }: ReturnProps) {
  const { t } = useAppTranslation();
  const returned = useReturnedRental(params.id);
  useOpening(params, returned);

  if (returned.state === 'known') {
    // A lock that opens late has steps of its own, which begin at the first.
    const key = String(params.bleUnlockFailed);
    return <ReturnSteps key={key} params={params} onLockOpened={onLockOpened} {...returned} />;
  }
  return (
    <>
      {returned.state === 'loading' ? (
        <EndRentalFlowSkeleton />
      ) : (
        <RentalDetailsLayout
          bar={<RetryBar onRetry={returned.tryAgain} onCancel={() => openRide(params.id)} />}
        >
          <Notice
            text={t(
              'werehavingsometroblecommunicatingwithvelkaropleasemakesureyourdeviceisconnectedtotheinternetandtryagain',
            )}
          />
        </RentalDetailsLayout>
      )}
      <UniversalBackButton />
    </>
  );
}
