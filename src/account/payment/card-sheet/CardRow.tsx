import { Pressable, StyleSheet } from 'react-native';

import { Column, Icon, Text } from '@/theme';
import { brand } from '@/theme/brand';

type CardRowProps = {
  name: string;
  description: string;
  isChosen?: boolean;
  disabled?: boolean;
  onPress: () => void;
};

export function CardRow({ name, description, isChosen = false, disabled, onPress }: CardRowProps) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={name}
      aria-selected={isChosen}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [
        styles.row,
        isChosen && styles.chosen,
        (pressed || disabled) && styles.faded,
      ]}
    >
      <Icon name="card-outline" color={brand.navy} />
      <Column flex={1}>
        <Text fontWeight={600} fontSize={15}>
          {name}
        </Text>
        <Text color="$color11" fontSize={13}>
          {description}
        </Text>
      </Column>
      {isChosen && <Icon name="checkmark-circle" color={brand.teal} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 60,
    paddingVertical: 8,
    paddingHorizontal: 14,
    borderWidth: 1.5,
    borderColor: brand.line,
    borderRadius: 12,
  },
  chosen: { borderColor: brand.teal },
  faded: { opacity: 0.6 },
});
