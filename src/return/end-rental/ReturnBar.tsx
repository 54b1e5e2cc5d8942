import type { ComponentProps } from 'react';

import { useAppTranslation } from '@/localisation';
import type { EndRentalParams } from '@/rental/routes';
import { BottomHeader, RetryBar, StepBar } from '@/steps';

import type { useEnding } from '../ending/useEnding';
import { HullCheckBar } from './HullCheckBar';
import { openRide } from './openRide';

type ReturnBarProps = Omit<ComponentProps<typeof StepBar>, 'title'> & {
  ending: ReturnType<typeof useEnding>;
  params: EndRentalParams;
  /** The rider is back from the hull check. */
  isHullChecked?: boolean;
};

/** What leads on under the steps of a return, and what becomes of the end of the rental. */
export function ReturnBar({ ending, params, isHullChecked, ...stepBar }: ReturnBarProps) {
  const { tc } = useAppTranslation();
  const title = tc('rentalDetailsLayout.endingRental');
  const { phase, handleEndRentalAfterPhoto } = ending;
  const { content } = stepBar;

  if (phase.is === 'under way' || phase.is === 'over') {
    return <BottomHeader isLoading headerText={title} buttonText={title} />;
  }
  if (phase.is === 'refused' && !phase.hadPhoto) {
    return (
      <RetryBar
        onRetry={() => void handleEndRentalAfterPhoto()}
        onCancel={() => openRide(params.id)}
      />
    );
  }
  if (content.shows === 'step' && content.step.id === 'damageReport') {
    const { step, onDone } = content;
    return <HullCheckBar step={step} onDone={onDone} params={params} isChecked={isHullChecked} />;
  }
  return <StepBar {...stepBar} title={title} />;
}
