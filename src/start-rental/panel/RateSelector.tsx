import { Pressable, ScrollView, StyleSheet, useWindowDimensions } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { formatRate } from '@/services/format';
import type { Rate } from '@/services/records';
import { SlidingSheet } from '@/shell/components/SlidingSheet';
import ToastHost from '@/shell/ToastHost';
import { Column, Icon, Text, useMedia } from '@/theme';
import { brand } from '@/theme/brand';

type RateSelectorProps = {
  rates: readonly Rate[];
  selectedRateId: string | undefined;
  onRateSelect: (rateGid: string) => void;
  isOpen: boolean;
  onOpenChange: (isOpen: boolean) => void;
};

/** The field, and the list that it opens, to choose one of the system's rates. */
export function RateSelector({
  rates,
  selectedRateId,
  onRateSelect,
  isOpen,
  onOpenChange,
}: RateSelectorProps) {
  const { tc } = useAppTranslation();
  const { height } = useWindowDimensions();
  const isNarrow = useMedia().sm;
  const selectedRate = rates.find(({ gid }) => gid && gid === selectedRateId);
  const close = () => onOpenChange(false);
  if (!rates.length) return null;

  const list = (
    <ScrollView contentContainerStyle={styles.list}>
      <Text accessibilityRole="header" style={styles.heading}>
        {tc('rateSelector.chooseRate')}
      </Text>
      {rates.map((rate, index) => (
        <Pressable
          key={rate.gid ?? index}
          accessibilityRole="radio"
          aria-checked={rate === selectedRate}
          onPress={() => {
            if (rate.gid) onRateSelect(rate.gid);
            close();
          }}
          style={({ pressed }) => [styles.item, pressed && { backgroundColor: '#F0F8F9' }]}
        >
          <RateText rate={rate} />
          {rate === selectedRate && <Icon name="checkmark" color={brand.green} />}
        </Pressable>
      ))}
    </ScrollView>
  );

  return (
    <Column gap={8}>
      <Text style={styles.heading}>{tc('rateSelector.chooseRate')}</Text>
      <Pressable
        accessibilityRole="button"
        aria-expanded={isOpen}
        onPress={() => onOpenChange(!isOpen)}
        style={[styles.field, { borderColor: selectedRate ? brand.green : brand.teal }]}
      >
        {selectedRate ? (
          <RateText rate={selectedRate} />
        ) : (
          <Text look="cardLabel" flex={1}>
            {tc('rateSelector.placeholder')}
          </Text>
        )}
        <Icon name="chevron-down" color={brand.teal} size={20} />
      </Pressable>

      {isNarrow ? (
        <SlidingSheet
          isOpen={isOpen}
          onRequestClose={close}
          onPressOutside={close}
          onDragDown={close}
          inFront={<ToastHost />}
          style={{ maxHeight: 0.7 * height, minHeight: 0.45 * height }}
        >
          {list}
        </SlidingSheet>
      ) : (
        isOpen && <Column style={styles.dropDown}>{list}</Column>
      )}
    </Column>
  );
}

function RateText({ rate }: { rate: Rate }) {
  return (
    <Column flex={1}>
      <Text look="cardLabel">{rate.name}</Text>
      <Text color={brand.secondaryText} fontSize={12} numberOfLines={2}>
        {formatRate(rate).overview}
      </Text>
    </Column>
  );
}

const styles = StyleSheet.create({
  heading: { color: brand.text, fontFamily: 'MontserratSemiBold', fontSize: 14 },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 56,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderWidth: 2,
    borderRadius: 12,
    backgroundColor: 'white',
  },
  dropDown: { borderRadius: 12, boxShadow: '0 4px 16px rgba(0, 0, 0, 0.15)' },
  list: { gap: 4, padding: 20, paddingTop: 4 },
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingVertical: 8,
    paddingHorizontal: 8,
    borderRadius: 10,
  },
});
