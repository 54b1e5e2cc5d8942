import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import type { NotchPosition } from '@/catalogue/endRental.types';
import { config, type Color } from '@/theme';
import { brand } from '@/theme/brand';

import { NotchedStepCard } from './NotchedStepCard';
import { StepStateIcon, type StepStateIconProps } from './StepStateIcon';
import { StepBigText, StepContent, StepText } from './stepTexts';
import { useExpandAnimation } from './useExpandAnimation';

type EndRentalStepProps = StepStateIconProps & {
  subtitle?: string;
  notchPosition?: NotchPosition;
  children?: ReactNode;
  /** The step's large button, at the end of the body. */
  accessibilityButton?: ReactNode;
};

/** The card of one step of a list. Its icon and its body take presses, its header does not. */
export function EndRentalStep(props: EndRentalStepProps) {
  const { type, title, subtitle, expanded = false, disabled } = props;
  const { isMounted, opacity } = useExpandAnimation(expanded);
  const colors = cardColors(props);
  const isLocation = type === 'location';
  const subtitleColor = isLocation ? brand.stepText : colors.title;
  const hasBigTitle = type === 'custom' && props.isCurrentStep && !props.completed;

  return (
    <NotchedStepCard borderColor={colors.border} notchPosition={props.notchPosition}>
      <View style={[styles.header, disabled && styles.dimmed]}>
        <StepContent>
          {hasBigTitle ? (
            <StepBigText color={colors.title} numberOfLines={5}>
              {title}
            </StepBigText>
          ) : (
            <StepText color={colors.title} fontWeight={isLocation ? 700 : 500}>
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
          <StepStateIcon {...props} />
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

function cardColors(step: StepStateIconProps): { border: Color; title: Color } {
  if (step.stepError) return { border: brand.red, title: brand.red };
  if (step.disabled) return { border: brand.disabled, title: brand.faintText };
  if (step.preCompleted && !step.isCurrentStep) return { border: brand.green, title: '#888888' };
  if (step.completed) return { border: brand.green, title: brand.green };
  return { border: brand.teal, title: brand.stepText };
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
});
