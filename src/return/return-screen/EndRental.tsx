import type { EndRentalParams } from '@/rental/routes';
import { Analytics } from '@/services/analytics';
import { UniversalBackButton, useShownBackButton } from '@/shell/back-button';
import { Notice } from '@/shell/components/Notice';
import { RentalDetailsLayout, RetryBar, StepsWithSupport } from '@/steps';
import { EndRentalFlowSkeleton } from '@/steps/kit';

import { openRide } from '../nextScreens';
import { ReturnSteps } from './ReturnSteps';
import { useOnReturnOpened } from './useOnReturnOpened';
import { useRentalToReturn } from './useRentalToReturn';
import { type ReturnParams, useReturnParams } from './useReturnParams';

export function EndRental(routeParams: EndRentalParams) {
  const params = useReturnParams(routeParams);
  useShownBackButton();
  return params ? <ReturnOnceLoaded params={params} /> : <EndRentalFlowSkeleton />;
}

function ReturnOnceLoaded({ params }: { params: ReturnParams }) {
  const rentalToReturn = useRentalToReturn(params.id);
  useOnReturnOpened(params, rentalToReturn);

  if (rentalToReturn.state === 'loaded') return <ReturnSteps params={params} {...rentalToReturn} />;
  return (
    <StepsWithSupport
      hidesHelpButton={rentalToReturn.state === 'loading'}
      onChatOpen={() =>
        void Analytics.track('End Rental Support Chat Opened', { rental_id: params.id })
      }
    >
      {() => (
        <>
          {rentalToReturn.state === 'loading' ? (
            <EndRentalFlowSkeleton />
          ) : (
            <LoadingFailed rentalId={params.id} onRetry={rentalToReturn.tryAgain} />
          )}
          <UniversalBackButton />
        </>
      )}
    </StepsWithSupport>
  );
}

function LoadingFailed({ rentalId, onRetry }: { rentalId: string; onRetry: () => void }) {
  return (
    <RentalDetailsLayout bar={<RetryBar onRetry={onRetry} onCancel={() => openRide(rentalId)} />}>
      <Notice />
    </RentalDetailsLayout>
  );
}
