import type { ReactNode } from 'react';
import { Animated, Pressable, StyleSheet, View, type ColorValue } from 'react-native';

import type { NotchPosition } from '@/catalogue/endRental.types';
import { config, Icon, Text } from '@/theme';
import { brand } from '@/theme/brand';

import { CalendarIcon } from '../kit/stepIcons';
import { ToggleIcon, ToggleMinusIcon } from '../kit/toggles';
import { NotchedStepCard } from './NotchedStepCard';
import { StepContent, StepText, SubtitleText } from './stepTexts';
import { useExpandAnimation } from './useExpandAnimation';

type RentalStepProps = {
  title: string;
  subtitle?: string;
  /** Adds a link under the title. */
  onLearnMore?: () => void;
  linkText?: string;
  type?: 'default' | 'calendar' | 'voucher';
  expanded?: boolean;
  completed?: boolean;
  /** The whole header takes presses, not the icon alone. */
  actionable?: boolean;
  onPress?: () => void;
  /** Replaces the icon on the right. */
  icon?: ReactNode;
  chevron?: boolean;
  /** Keeps the border teal. Otherwise it turns green once a voucher is applied. */
  disableStepColorBorder?: boolean;
  notchPosition?: NotchPosition;
  notchColor?: ColorValue;
  children?: ReactNode;
};

/** A card that opens to show more, used at the start of a rental and during it. */
export function RentalStep(props: RentalStepProps) {
  const { title, subtitle, type, expanded = false, onLearnMore, linkText = 'Learn More' } = props;
  const { isMounted, opacity } = useExpandAnimation(expanded);
  const isGreen = type === 'voucher' && props.completed && !props.disableStepColorBorder;

  return (
    <NotchedStepCard
      borderColor={isGreen ? brand.green : brand.teal}
      notchPosition={props.notchPosition}
      notchColor={props.notchColor}
    >
      {/* Hidden from screen readers, which use the controls inside. They do the same. */}
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={props.actionable ? props.onPress : undefined}
        style={styles.header}
      >
        <StepContent>
          <StepText>{title}</StepText>
          {Boolean(subtitle) && <SubtitleText>{subtitle}</SubtitleText>}
          {onLearnMore && (
            <Pressable
              accessibilityRole="link"
              hitSlop={12}
              onPress={onLearnMore}
              style={styles.link}
            >
              <Text
                fontSize={9}
                fontWeight={500}
                fontStyle="italic"
                color={brand.secondaryText}
                textDecorationLine="underline"
              >
                {linkText}
              </Text>
            </Pressable>
          )}
        </StepContent>
        <View style={styles.icon}>{props.icon ?? <HeaderIcon {...props} />}</View>
      </Pressable>

      {isMounted && (
        <Animated.View style={[styles.body, { opacity }]}>{props.children}</Animated.View>
      )}
    </NotchedStepCard>
  );
}

function HeaderIcon({
  type,
  title,
  expanded = false,
  completed = false,
  actionable = false,
  chevron = false,
  onPress,
}: RentalStepProps) {
  if (chevron) return <Icon name="chevron-forward" size={24} color={brand.teal} />;
  if (type === 'calendar') {
    return (
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={title}
        hitSlop={14}
        onPress={onPress}
      >
        <CalendarIcon size={16} color={actionable ? undefined : '#B0B0B0'} />
      </Pressable>
    );
  }
  const toggle = { accessibilityLabel: title, 'aria-expanded': expanded, onPress };
  const isEnteringVoucher = type === 'voucher' && expanded && !completed;
  if (isEnteringVoucher) return <ToggleMinusIcon {...toggle} selected />;
  return <ToggleIcon {...toggle} selected={completed} />;
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 16,
  },
  icon: { width: 32, alignItems: 'center', marginRight: config.tokens.space['$1.5'] },
  link: { alignSelf: 'flex-start', marginTop: '1%' },
  body: {
    padding: 16,
    borderTopWidth: 1,
    borderColor: brand.line,
    backgroundColor: brand.openedCard,
  },
});
