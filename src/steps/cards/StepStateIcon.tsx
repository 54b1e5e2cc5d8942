import { Pressable, StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import type { EndRentalStepConfig } from '@/catalogue/endRental.types';

import { LockIconButton } from '../kit/LockIconButton';
import { CameraButton, SmallImageContainer } from '../kit/stepIcons';
import { EmptyToggleIcon } from '../kit/toggles';

export type StepStateIconProps = {
  type: EndRentalStepConfig['componentType'];
  title: string;
  completed?: boolean;
  /** The step was done before the list began, and cannot be undone. */
  preCompleted?: boolean;
  isCurrentStep?: boolean;
  /** The step cannot be done yet. */
  disabled?: boolean;
  stepError?: boolean;
  expanded?: boolean;
  /** Keeps the checkbox while the card is open. */
  mustShowIcon?: boolean;
  /** The list has one large button for the current step, so a step has no checkbox until it is done. */
  newCheckListConfig?: boolean;
  /** The lock itself reports when the step is done. */
  autoCompleted?: boolean;
  /** The local address of the photo that the rider has taken. */
  photo?: string;
  onCameraClick?: () => void;
  onPress?: () => void;
};

/** The icon in the header of a step's card. It shows how far the step is, and may take presses. */
export function StepStateIcon(step: StepStateIconProps) {
  switch (step.type) {
    case 'photo':
      return <PhotoIcon {...step} />;
    case 'location':
      return <LocationIcon {...step} />;
    case 'info':
      return <InfoIcon {...step} />;
    case 'checkbox':
    case 'custom':
    case 'toggle':
    case 'voucher':
      return <StepCheckbox {...step} />;
  }
}

function PhotoIcon(step: StepStateIconProps) {
  const { completed, photo = '', onPress } = step;
  if (completed) return <SmallImageContainer source={photo} onPress={onPress} />;
  if (step.disabled) return <StepCheckbox {...step} />;
  return <CameraButton onPress={step.onCameraClick} />;
}

function LocationIcon(step: StepStateIconProps) {
  if (step.newCheckListConfig && !step.completed) return null;
  if (step.stepError) return <RetryIconButton onPress={step.onPress} />;
  return step.completed ? <StepCheckbox {...step} /> : <LoadingIcon {...step} />;
}

function InfoIcon(step: StepStateIconProps) {
  if (step.stepError) return null;
  const isLockWorking = step.autoCompleted && !step.completed && !step.disabled;
  return isLockWorking ? <LoadingIcon {...step} /> : <StepCheckbox {...step} />;
}

function StepCheckbox(step: StepStateIconProps) {
  const { completed = false, disabled, preCompleted, isCurrentStep } = step;
  const hasLargeButton = step.newCheckListConfig || (step.expanded && !step.mustShowIcon);
  if (hasLargeButton && !completed) return null;
  return (
    <EmptyToggleIcon
      selected={completed}
      disabled={disabled || (preCompleted && !isCurrentStep)}
      accessibilityLabel={step.title}
      onPress={step.onPress}
    />
  );
}

function LoadingIcon({ title, disabled }: StepStateIconProps) {
  return (
    <LockIconButton loading style={styles.dots} disabled={disabled} accessibilityLabel={title} />
  );
}

function RetryIconButton({ onPress }: { onPress?: () => void }) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Retry"
      hitSlop={12}
      onPress={onPress}
      style={({ pressed }) => [styles.retry, pressed && { opacity: 0.7 }]}
    >
      <Svg width={25} height={25} viewBox="0 0 25 25">
        <Path
          d="M21.5 12.5a9 9 0 1 1-2.6-6.3l2.6 2.6M21.5 3.5v5.3h-5.3"
          fill="none"
          stroke="#F25645"
          strokeWidth={1.89}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  retry: { marginRight: 32 },
  dots: { marginHorizontal: -17, backgroundColor: 'transparent' },
});
