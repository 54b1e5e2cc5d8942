import { useAppTranslation } from '@/localisation';
import { endRentalRoute } from '@/rental/routes';
import { UniversalBackButton, useShownBackButton } from '@/shell/back-button';
import { Notice } from '@/shell/components/Notice';
import { RentalDetailsLayout, RetryBar } from '@/steps';
import { EndRentalFlowSkeleton } from '@/steps/kit';

import { openRide } from './openRide';
import { ReturnSteps } from './ReturnSteps';
import { useOpening } from './useOpening';
import { useReturnedRental } from './useReturnedRental';

/** Where a rider returns a unit. */
export function EndRental() {
  const params = endRentalRoute.useParams();
  const { t } = useAppTranslation();
  const { isLoading, tryAgain, rental, ...circumstances } = useReturnedRental(params.id);
  useOpening(params, rental, circumstances.system);
  useShownBackButton();

  if (rental) return <ReturnSteps params={params} rental={rental} {...circumstances} />;
  return (
    <>
      {isLoading ? (
        <EndRentalFlowSkeleton />
      ) : (
        <RentalDetailsLayout
          bar={<RetryBar onRetry={tryAgain} onCancel={() => openRide(params.id)} />}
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
