import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { formatCents } from '@/services/format';
import { NotchedStepCard } from '@/steps/cards/NotchedStepCard';
import { StepContent, StepText } from '@/steps/cards/stepTexts';
import { Icon, Row, Text } from '@/theme';
import { brand } from '@/theme/brand';
import { getResponsiveFontSize } from '@/theme/textScaling';

import { CreditHoldIcon, MaxRentalsIcon, ServiceAreaIcon } from './detailIcons';

type RentalDetailsGridProps = {
  /** In cents. */
  rentalCreditCardHold?: number;
  /** Null or 0: unlimited. */
  maxOpenRentals?: number | null;
  /** Undefined if the system is always open: the grid then does not mention it. */
  operatingHours?: string;
  onTutorialPress?: () => void;
  onServiceAreaPress?: () => void;
  onTosPress?: () => void;
  visibleItems?: readonly ItemName[];
};

const allItems = [
  'creditHold',
  'maxRentals',
  'operatingHours',
  'tutorials',
  'serviceArea',
  'termsOfService',
] as const;

type ItemName = (typeof allItems)[number];

const iconProps = { size: 20, color: '#666' } as const;

/** The rental rules of a system in short, and links to its tutorial, service area and terms. */
export function RentalDetailsGrid({
  rentalCreditCardHold = 0,
  maxOpenRentals,
  operatingHours,
  onTutorialPress,
  onServiceAreaPress,
  onTosPress,
  visibleItems = allItems,
}: RentalDetailsGridProps) {
  const { t } = useAppTranslation();
  const items: Record<ItemName, ItemProps> = {
    creditHold: {
      icon: <CreditHoldIcon {...iconProps} />,
      label: `${t('holdamount')}: ${formatCents(rentalCreditCardHold, 'USD')}`,
    },
    maxRentals: {
      icon: <MaxRentalsIcon {...iconProps} />,
      label: `${t('maxactiverentals')}: ${maxOpenRentals || t('unlimited')}`,
    },
    operatingHours: {
      icon: <Icon name="time-outline" {...iconProps} />,
      label: operatingHours ?? '',
    },
    tutorials: {
      icon: <Icon name="information-circle-outline" {...iconProps} />,
      label: t('tutorials'),
      onPress: onTutorialPress,
    },
    serviceArea: {
      icon: <ServiceAreaIcon {...iconProps} />,
      label: t('servicearea'),
      onPress: onServiceAreaPress,
    },
    termsOfService: {
      icon: <Icon name="document-text-outline" {...iconProps} />,
      label: t('termsofservice'),
      onPress: onTosPress,
    },
  };
  const shownItems = visibleItems.filter(name => name !== 'operatingHours' || operatingHours);
  if (!shownItems.length) return null;

  return (
    <NotchedStepCard>
      <Row minHeight={56} alignItems="center" paddingHorizontal={16}>
        <StepContent>
          <StepText numberOfLines={1}>Details:</StepText>
        </StepContent>
      </Row>
      <View style={styles.items}>
        {shownItems.map(name => (
          <Item key={name} {...items[name]} />
        ))}
      </View>
    </NotchedStepCard>
  );
}

const itemFontSize = getResponsiveFontSize('small');

type ItemProps = { icon: ReactNode; label: string; onPress?: () => void };

function Item({ icon, label, onPress }: ItemProps) {
  const content = (
    <>
      {icon}
      <Text
        flex={1}
        color={brand.secondaryIcon}
        fontWeight={600}
        fontSize={itemFontSize}
        lineHeight={itemFontSize * 1.3}
        textDecorationLine={onPress ? 'underline' : 'none'}
        // With no more lines than words, a long word shrinks instead of being broken in two.
        numberOfLines={label.split(' ').length}
        adjustsFontSizeToFit
      >
        {label}
      </Text>
    </>
  );
  return onPress ? (
    <Pressable
      accessibilityRole="link"
      onPress={onPress}
      style={({ pressed }) => [styles.item, pressed && { transform: [{ scale: 0.96 }] }]}
    >
      {content}
    </Pressable>
  ) : (
    <View style={styles.item}>{content}</View>
  );
}

const styles = StyleSheet.create({
  items: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: 4,
    paddingHorizontal: 16,
    paddingBottom: 12,
  },
  item: { flexDirection: 'row', alignItems: 'center', gap: 8, width: '48%', minHeight: 50 },
});
