import { useState } from 'react';

import { useAppTranslation } from '@/localisation';
import { type EndRentalParams, endRentalRoute } from '@/rental/routes';
import { UniversalBackButton, useShownBackButton } from '@/shell/back-button';
import { Notice } from '@/shell/components/Notice';
import { RentalDetailsLayout, RetryBar } from '@/steps';
import { EndRentalFlowSkeleton } from '@/steps/kit';

import { isLocker } from './chooseReturn';
import { openRide } from './openRide';
import { ReturnSteps } from './ReturnSteps';
import { useOpening } from './useOpening';
import { useReport } from './useReport';
import { useReturnedRental } from './useReturnedRental';

/** Where a rider returns a unit. */
export function EndRental() {
  const given = endRentalRoute.useParams();
  const { params, setLockOpened } = useReport(given);
  useShownBackButton();
  if (!params) return <EndRentalFlowSkeleton />;
  return (
    <Return
      params={params}
      hasJustFailed={given.bleUnlockFailed === true}
      onLockOpened={setLockOpened}
    />
  );
}

type ReturnProps = {
  params: EndRentalParams;
  /** The lock has given up a moment ago, and this return follows from that. */
  hasJustFailed: boolean;
  onLockOpened: () => void;
};

function Return({ params, hasJustFailed, onLockOpened }: ReturnProps) {
  const { t } = useAppTranslation();
  const [staysClosed, setStaysClosed] = useState(hasJustFailed);
  const returned = useReturnedRental(params.id);
  useOpening(params, returned);

  if (returned.state === 'known') {
    // A locker may have opened since, unheard, and hold the rider's things: it is asked once more.
    const bleUnlockFailed =
      params.bleUnlockFailed && (staysClosed || !isLocker(returned.rental.hardware ?? {}));
    return (
      <ReturnSteps
        // A lock that opens late has steps of its own, which begin at the first.
        key={String(bleUnlockFailed)}
        params={{ ...params, bleUnlockFailed }}
        onLockOpened={onLockOpened}
        onLockStaysClosed={() => setStaysClosed(true)}
        {...returned}
      />
    );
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
