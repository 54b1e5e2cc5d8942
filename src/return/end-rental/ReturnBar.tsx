import type { ComponentProps } from 'react';

import { useAppTranslation } from '@/localisation';
import { useBackAction } from '@/shell/back-button';
import { BottomHeader, RetryBar, StepBar } from '@/steps';

import type { useEnding } from '../ending/useEnding';
import { HullCheckBar } from './HullCheckBar';
import { openRide } from './openRide';

type ReturnBarProps = Omit<ComponentProps<typeof StepBar>, 'title'> & {
  rentalId: string;
  ending: ReturnType<typeof useEnding>;
};

/** What leads on under the steps of a return, and what becomes of the end of the rental. */
export function ReturnBar({ rentalId, ending, ...stepBar }: ReturnBarProps) {
  const { tc } = useAppTranslation();
  const title = tc('rentalDetailsLayout.endingRental');
  const { phase, handleEndRentalAfterPhoto } = ending;
  const { content } = stepBar;
  const isEnding = phase.is === 'under way' || phase.is === 'over';
  // An ending that is under way can't be taken back.
  useBackAction(isEnding ? () => {} : undefined);

  if (isEnding) {
    return <BottomHeader isLoading headerText={title} buttonText={title} />;
  }
  if (phase.is === 'refused' && !phase.hadPhoto) {
    return (
      <RetryBar
        onRetry={() => void handleEndRentalAfterPhoto()}
        onCancel={() => openRide(rentalId)}
      />
    );
  }
  if (content.shows === 'step' && content.step.id === 'damageReport') {
    return <HullCheckBar rentalId={rentalId} step={content.step} onDone={content.onDone} />;
  }
  return <StepBar {...stepBar} title={title} />;
}
