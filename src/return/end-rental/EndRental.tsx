import type { EndRentalParams } from '@/rental/routes';
import { Analytics } from '@/services/analytics';
import { UniversalBackButton, useShownBackButton } from '@/shell/back-button';
import { Notice } from '@/shell/components/Notice';
import { RentalDetailsLayout, RetryBar, WithSupport } from '@/steps';
import { EndRentalFlowSkeleton } from '@/steps/kit';

import { openRide } from '../nextScreens';
import { ReturnSteps } from './ReturnSteps';
import { useOpening } from './useOpening';
import { type ReturnParams, useReport } from './useReport';
import { useReturnedRental } from './useReturnedRental';

/** Where a rider returns a unit. */
export function EndRental(given: EndRentalParams) {
  const params = useReport(given);
  useShownBackButton();
  return params ? <Return params={params} /> : <EndRentalFlowSkeleton />;
}

function Return({ params }: { params: ReturnParams }) {
  const returned = useReturnedRental(params.id);
  useOpening(params, returned);

  if (returned.state === 'known') return <ReturnSteps params={params} {...returned} />;
  return (
    <WithSupport
      hidesHelp={returned.state === 'loading'}
      onOpen={() =>
        void Analytics.track('End Rental Support Chat Opened', { rental_id: params.id })
      }
    >
      {() => (
        <>
          {returned.state === 'loading' ? (
            <EndRentalFlowSkeleton />
          ) : (
            <RentalDetailsLayout
              bar={<RetryBar onRetry={returned.tryAgain} onCancel={() => openRide(params.id)} />}
            >
              <Notice />
            </RentalDetailsLayout>
          )}
          <UniversalBackButton />
        </>
      )}
    </WithSupport>
  );
}
