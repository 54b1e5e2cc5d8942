import type { EndRentalConfig, EndRentalStepConfig } from '@/catalogue/endRental.types';
import { useAppTranslation } from '@/localisation';
import { GuardNextContent } from '@/shell/DoubleTapGuard';

import { BottomHeader } from './BottomHeader';
import type { ProgressState } from './progress';
import { RentalStepProgress } from './RentalStepProgress';
import { type RetryActions, RetryBar } from './RetryBar';
import { SupportBanner } from './SupportBanner';

export type StepBarContent =
  | { shows: 'progress'; config: EndRentalConfig | undefined; state: ProgressState }
  /** A wide button that completes the current step. */
  | { shows: 'step'; step: EndRentalStepConfig; isBusy: boolean; onDone: () => void }
  | { shows: 'failure'; actions: RetryActions };

type StepBarProps = {
  /** From `useStepFlow`. */
  content: StepBarContent;
  /** The purpose of the steps, such as "Ending Rental". */
  title?: string;
  hardwareType?: string | null;
  /** Opens the support chat. If given, a banner offers it, except after a failure. */
  onSupportPress?: () => void;
};

/** The bar under a list of steps. */
export function StepBar({ content, title, hardwareType, onSupportPress }: StepBarProps) {
  const { tc } = useAppTranslation();
  if (content.shows === 'failure') return <RetryBar title={title} {...content.actions} />;

  return (
    <>
      {onSupportPress && <SupportBanner onSupportPress={onSupportPress} />}
      {/* The next step's button takes the place of this one: a double tap must not press both. */}
      {content.shows === 'step' && <GuardNextContent key={content.step.id} />}
      {content.shows === 'step' ? (
        <BottomHeader
          headerText={content.step.props?.stepName || title}
          buttonText={tc('rentalDetailsLayout.continue')}
          stepButtonConfig={content.step.props?.buttonConfig}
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
