import type { EndRentalConfig, EndRentalStepConfig } from '@/catalogue/endRental.types';
import { useAppTranslation } from '@/localisation';

import { BottomHeader } from './BottomHeader';
import type { ProgressState } from './progress';
import { RentalStepProgress } from './RentalStepProgress';
import { RetryBar, type WaysOn } from './RetryBar';
import { SupportBanner } from './SupportBanner';

/** What a list of steps needs from its bar just now. */
export type StepBarContent =
  | { shows: 'progress'; config: EndRentalConfig | undefined; state: ProgressState }
  /** A wide button that completes the current step. */
  | { shows: 'step'; step: EndRentalStepConfig; isBusy: boolean; onDone: () => void }
  | { shows: 'failure'; waysOn: WaysOn };

type StepBarProps = {
  /** From `useStepFlow`. */
  content: StepBarContent;
  /** What the steps are for. */
  title?: string;
  hardwareType?: string | null;
  /** Given while help is offered. */
  onSupportPress?: () => void;
};

/** The bar under a list of steps. */
export function StepBar({ content, title, hardwareType, onSupportPress }: StepBarProps) {
  const { tc } = useAppTranslation();
  if (content.shows === 'failure') return <RetryBar title={title} {...content.waysOn} />;

  const { stepName, buttonConfig } = (content.shows === 'step' && content.step.props) || {};
  return (
    <>
      {onSupportPress && <SupportBanner onSupportPress={onSupportPress} />}
      {content.shows === 'step' ? (
        <BottomHeader
          headerText={stepName || title}
          buttonText={tc('rentalDetailsLayout.continue')}
          stepButtonConfig={buttonConfig}
          isLoading={content.isBusy}
          onButtonPress={content.onDone}
        />
      ) : (
        <RentalStepProgress
          headerText={title}
          state={content.state}
          config={content.config}
          hardwareType={hardwareType || undefined}
        />
      )}
    </>
  );
}
