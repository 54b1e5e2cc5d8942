import type { ComponentProps } from 'react';

import { useAppTranslation } from '@/localisation';
import type { EndRentalParams } from '@/rental/routes';
import { BottomHeader, RetryBar, StepBar } from '@/steps';

import type { Ending } from '../ending/useEnding';
import { openRide } from '../nextScreens';
import { HullCheckBar } from './HullCheckBar';

type ReturnBarProps = Omit<ComponentProps<typeof StepBar>, 'title'> & {
  params: EndRentalParams;
  ending: Ending;
};

/** The bar under the steps of a return. Also shows that the rental is ending, or could not be ended. */
export function ReturnBar({ params, ending, ...stepBar }: ReturnBarProps) {
  const { tc } = useAppTranslation();
  const title = tc('rentalDetailsLayout.endingRental');
  const { phase, isEnding, handleEndRentalAfterPhoto } = ending;
  const { content } = stepBar;

  if (isEnding) {
    return <BottomHeader isLoading headerText={title} buttonText={title} />;
  }
  if (phase === 'failed without photo') {
    return (
      <RetryBar
        onRetry={() => void handleEndRentalAfterPhoto()}
        onCancel={() => openRide(params.id)}
      />
    );
  }
  if (content.shows === 'step' && content.step.checksHull) {
    return <HullCheckBar params={params} step={content.step} onDone={content.onDone} />;
  }
  return <StepBar {...stepBar} title={title} />;
}
