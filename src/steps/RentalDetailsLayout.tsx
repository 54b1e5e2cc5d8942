import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type {
  EndRentalConfig,
  EndRentalStepConfig,
  StepId,
  StepProgress,
} from '@/catalogue/endRental.types';
import { useAppTranslation } from '@/localisation';
import { reportIssueRoute, type ReportIssueParams } from '@/rental/routes';
import { BottomHeaderDual } from '@/shell/components/BottomHeaderDual';
import { Spinner } from '@/theme';
import { brand } from '@/theme/brand';

import { BottomHeader } from './frame/BottomHeader';
import { RentalStepProgress } from './frame/RentalStepProgress';
import { StepScroll } from './frame/StepScroll';
import { TopHardwareDetails } from './kit/TopHardwareDetails';

/** What `useStepFlow` gives the layout. */
export type StepFlowLayoutProps = {
  config?: EndRentalConfig;
  currentStep?: StepProgress;
  stepConfig?: EndRentalStepConfig;
  /** The wide button of the current step, in place of the progress header. */
  showConfirmEndRental?: boolean;
  onNextStep?: (stepId: StepId, opensCamera: boolean) => void;
  /** The bar that tells of a failed step, in place of all others. */
  showDualButton?: boolean;
  dualPrimaryButtonText?: string;
  dualSecondaryButtonText?: string;
  onDualPrimaryButtonPress?: () => void;
  onDualSecondaryButtonPress?: () => void;
  showOnlyPrimaryButton?: boolean;
};

export type RentalDetailsLayoutProps = StepFlowLayoutProps & {
  hardware: { number?: number | string | null; type?: string | null; system_gid?: string | null };
  /** The step cards. */
  children?: ReactNode;
  /** False: one button with `buttonTitle` instead of a bar for steps. */
  endingRental?: boolean;
  isLoading?: boolean;
  showTopHeader?: boolean;
  headerStepsText?: string;
  /** The rental is being ended: the bar's button is busy. */
  isEndingRental?: boolean;
  headerText?: string;
  buttonTitle?: string;
  onButtonPress?: () => void;
  showSupportButton?: boolean;
  onSupportPress?: () => void;
  rental_id?: string;
  /** The rider is back from the hull check. */
  damageReportCompleted?: boolean;
};

/** The frame of every list of steps: the hardware, the steps, and the bar that leads on. */
export function RentalDetailsLayout(props: RentalDetailsLayoutProps) {
  const { hardware, children, isLoading = false, showTopHeader = true } = props;
  const { damageReportCompleted = false, stepConfig, onNextStep } = props;

  const completeDamageReport = useEffectEvent(() => onNextStep?.('damageReport', true));
  const isReported = damageReportCompleted && stepConfig?.id === 'damageReport';
  useEffect(() => {
    if (isReported) completeDamageReport();
  }, [isReported]);

  return (
    <View style={styles.frame}>
      <StepScroll>
        {isLoading ? (
          <View style={styles.loading}>
            <Spinner size="large" color="black" accessibilityLabel="Loading" />
          </View>
        ) : (
          <>
            {showTopHeader && (
              <TopHardwareDetails
                system_gid={hardware.system_gid}
                hardwareNumber={hardware.number ?? 0}
                productName={hardware.type ?? ''}
              />
            )}
            {children}
          </>
        )}
      </StepScroll>
      <BottomBar {...props} />
    </View>
  );
}

function BottomBar({
  hardware,
  endingRental = false,
  config,
  currentStep,
  stepConfig,
  showConfirmEndRental = false,
  onNextStep,
  isEndingRental,
  headerStepsText,
  headerText,
  buttonTitle,
  onButtonPress,
  showSupportButton,
  onSupportPress,
  rental_id = '',
  ...errorBar
}: RentalDetailsLayoutProps) {
  const { tc } = useAppTranslation();
  const { stepName, buttonConfig } = stepConfig?.props ?? {};

  if (!endingRental) {
    return (
      <BottomHeader
        headerText={headerText}
        buttonText={buttonTitle}
        onButtonPress={onButtonPress}
        isLoading={isEndingRental}
      />
    );
  }

  if (errorBar.showDualButton) {
    return (
      <BottomHeaderDual
        onlyShowText
        headerText={tc('rentalDetailsLayout.endingRental')}
        primaryButtonText={errorBar.dualPrimaryButtonText || tc('rentalDetailsLayout.retry')}
        secondaryButtonText={errorBar.dualSecondaryButtonText || tc('rentalDetailsLayout.cancel')}
        onPrimaryButtonPress={errorBar.onDualPrimaryButtonPress}
        onSecondaryButtonPress={errorBar.onDualSecondaryButtonPress}
        showOnlyPrimaryButton={errorBar.showOnlyPrimaryButton}
      />
    );
  }

  if (showConfirmEndRental && stepConfig?.id === 'damageReport') {
    const openReport = (answer: Partial<ReportIssueParams>) =>
      reportIssueRoute.open({ rental_id, source: 'endRental', ...answer }, 'navigate');
    return (
      <BottomHeaderDual
        headerText={stepName ?? ''}
        primaryButtonText={tc('rentalDetailsLayout.noDamage')}
        primaryButtonBackgroundColor={brand.teal}
        onPrimaryButtonPress={() => {
          onNextStep?.('damageReport', true);
          openReport({ user_reported_no_damage: true });
        }}
        secondaryButtonText={tc('rentalDetailsLayout.reportDamage')}
        onSecondaryButtonPress={() => openReport({ user_report_damage: true })}
      />
    );
  }

  if (showConfirmEndRental) {
    return (
      <BottomHeader
        headerText={stepName || headerText}
        buttonText={tc('rentalDetailsLayout.continue')}
        stepButtonConfig={buttonConfig}
        onButtonPress={() => stepConfig && onNextStep?.(stepConfig.id, true)}
        isLoading={isEndingRental}
        showSupportBanner={showSupportButton}
        onSupportPress={onSupportPress}
      />
    );
  }

  return (
    <RentalStepProgress
      headerText={headerStepsText ?? tc('rentalDetailsLayout.endingRental')}
      state={currentStep}
      config={config}
      hardwareType={hardware.type || 'device'}
      showSupportBanner={showSupportButton}
      onSupportPress={onSupportPress}
    />
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: 'white' },
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
