import type { ReactNode } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import type { EndRentalStepConfig, NotchPosition } from '@/catalogue/endRental.types';
import { config, type Color } from '@/theme';
import { brand } from '@/theme/brand';

import { LockIconButton } from '../kit/LockIconButton';
import { CameraButton, SmallImageContainer } from '../kit/stepIcons';
import { EmptyToggleIcon } from '../kit/toggles';
import { NotchedStepCard } from './NotchedStepCard';
import { StepBigText, StepContent, StepText } from './stepTexts';
import { useExpandAnimation } from './useExpandAnimation';

type StepLook = {
  type: EndRentalStepConfig['componentType'];
  completed?: boolean;
  /** Done from the start. */
  preCompleted?: boolean;
  isCurrentStep?: boolean;
  /** It cannot be done yet. */
  disabled?: boolean;
  stepError?: boolean;
};

type EndRentalStepProps = StepLook & {
  title: string;
  subtitle?: string;
  expanded?: boolean;
  /** The photo that was taken. */
  photo?: string;
  onCameraClick?: () => void;
  /** The lock itself reports when the step is done. */
  autoCompleted?: boolean;
  /** The list has one large button for the current step, so a step has no checkbox until it is done. */
  newCheckListConfig?: boolean;
  /** Keeps the checkbox while the card is open. */
  mustShowIcon?: boolean;
  onPress?: () => void;
  notchPosition?: NotchPosition;
  children?: ReactNode;
  /** The step's large button, at the end of the body. */
  accessibilityButton?: ReactNode;
};

/** The card of one step of a list. Its icon and its body take presses, its header does not. */
export function EndRentalStep(props: EndRentalStepProps) {
  const { type, title, subtitle, expanded = false, completed, disabled, isCurrentStep } = props;
  const { isMounted, opacity } = useExpandAnimation(expanded);
  const color = getTextColor(props);
  const subtitleColor = type === 'location' ? brand.stepText : color;
  const isBig = type === 'custom' && isCurrentStep && !completed;

  return (
    <NotchedStepCard borderColor={getBorderColor(props)} notchPosition={props.notchPosition}>
      <View style={[styles.header, disabled && styles.dimmed]}>
        <StepContent>
          {isBig ? (
            <StepBigText color={color} numberOfLines={5}>
              {title}
            </StepBigText>
          ) : (
            <StepText color={color} fontWeight={type === 'location' ? 700 : 500}>
              {title}
            </StepText>
          )}
          {Boolean(subtitle) && (
            <StepText
              fontSize={12}
              marginTop={4}
              color={disabled ? brand.faintText : subtitleColor}
            >
              {subtitle}
            </StepText>
          )}
        </StepContent>
        <View style={styles.icon}>
          <StateIcon {...props} />
        </View>
      </View>

      {/* Unmounts as soon as the card closes, without a fade: its buttons must not take a second press. */}
      {expanded && isMounted && (
        <Animated.View style={[styles.body, { opacity }]}>
          <View style={disabled && styles.dimmed}>
            {props.children}
            {props.accessibilityButton}
          </View>
        </Animated.View>
      )}
    </NotchedStepCard>
  );
}

/** Shows in the header whether the step is done, or takes the press that does it. */
function StateIcon(step: EndRentalStepProps) {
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

function PhotoIcon(step: EndRentalStepProps) {
  const isTaken = step.completed || step.preCompleted;
  if (isTaken) return <SmallImageContainer source={step.photo ?? ''} onPress={step.onPress} />;
  if (step.disabled) return <StepCheckbox {...step} />;
  return <CameraButton onPress={step.onCameraClick} />;
}

function LocationIcon(step: EndRentalStepProps) {
  if (step.newCheckListConfig && !step.completed) return null;
  if (step.stepError) return <RetryIconButton onPress={step.onPress} />;
  return step.completed ? <StepCheckbox {...step} /> : <LoadingIcon {...step} />;
}

function InfoIcon(step: EndRentalStepProps) {
  if (step.stepError) return null;
  const isDone = step.completed || step.preCompleted;
  const isLockWorking = step.autoCompleted && !isDone && !step.disabled;
  return isLockWorking ? <LoadingIcon {...step} /> : <StepCheckbox {...step} />;
}

function LoadingIcon({ title, disabled }: EndRentalStepProps) {
  return (
    <LockIconButton loading style={styles.dots} disabled={disabled} accessibilityLabel={title} />
  );
}

function StepCheckbox(step: EndRentalStepProps) {
  const { type, completed = false, preCompleted = false, isCurrentStep = false } = step;
  const isVoucher = type === 'voucher';
  const isDone = completed || preCompleted;
  const isHiddenWhileOpen = !isVoucher && !step.mustShowIcon;

  if (step.newCheckListConfig && !completed) return null;
  if (step.expanded && !isDone && isHiddenWhileOpen) return null;
  return (
    <EmptyToggleIcon
      selected={completed || (preCompleted && isCurrentStep)}
      disabled={!isVoucher && (step.disabled || (preCompleted && !isCurrentStep))}
      accessibilityLabel={step.title}
      onPress={step.onPress}
    />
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

function getBorderColor({ type, completed, preCompleted, disabled, stepError }: StepLook): Color {
  if (stepError) return brand.red;
  if (type === 'voucher') return completed ? brand.green : brand.teal;
  if (disabled) return brand.disabled;
  return completed || preCompleted ? brand.green : brand.teal;
}

function getTextColor(step: StepLook): Color {
  if (step.stepError) return brand.red;
  if (step.disabled) return brand.faintText;
  if (step.preCompleted && !step.isCurrentStep && step.type !== 'voucher') return '#888888';
  return step.completed || (step.preCompleted && step.isCurrentStep) ? brand.green : brand.stepText;
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: config.tokens.space.$3,
    padding: 16,
  },
  // The fixed height lets larger icons overflow into the padding, so that all headers are equally high.
  icon: { minWidth: 32, height: 20, alignItems: 'center', justifyContent: 'center' },
  body: { padding: 16 },
  dimmed: { opacity: 0.6 },
  retry: { marginRight: 32 },
  dots: { marginHorizontal: -17, backgroundColor: 'transparent' },
});
