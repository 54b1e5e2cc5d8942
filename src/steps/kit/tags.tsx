import { ImpactFeedbackStyle } from 'expo-haptics';
import { useState } from 'react';
import { Animated, Pressable, StyleSheet } from 'react-native';

import { tapFeedback } from '@/shell/components/tapFeedback';
import { useSingleTap } from '@/shell/components/useSingleTap';
import { nativeDriver, Row, Text } from '@/theme';
import { brand } from '@/theme/brand';

export type Tag<LabelKey extends string = string> = {
  id: string;
  labelKey: LabelKey;
  category: string;
};

export type TagGroupProps<LabelKey extends string> = {
  tags: readonly Tag<LabelKey>[];
  selectedTags: readonly string[];
  onTagToggle: (id: string) => void;
  disabled?: boolean;
  t: (labelKey: LabelKey) => string;
};

/** A group of tags. The caller decides how many of them can be selected. */
export function TagGroup<LabelKey extends string>({
  tags,
  selectedTags,
  onTagToggle,
  disabled = false,
  t,
}: TagGroupProps<LabelKey>) {
  return (
    <Row flexWrap="wrap" gap={10}>
      {tags.map(({ id, labelKey }) => (
        <SelectableTag
          key={id}
          label={t(labelKey)}
          isSelected={selectedTags.includes(id)}
          disabled={disabled}
          testID={`tag-${id}`}
          onPress={() => onTagToggle(id)}
        />
      ))}
    </Row>
  );
}

type SelectableTagProps = {
  label: string;
  isSelected: boolean;
  onPress: () => void;
  disabled?: boolean;
  testID?: string;
};

export function SelectableTag({
  label,
  isSelected,
  onPress,
  disabled = false,
  testID,
}: SelectableTagProps) {
  const [scale] = useState(() => new Animated.Value(1));
  const unselectedColor = disabled ? 'rgba(0, 0, 0, 0.4)' : 'black';
  const springTo = (toValue: number) =>
    Animated.spring(scale, { toValue, damping: 15, stiffness: 400, ...nativeDriver }).start();

  // The second tap of a double tap would deselect the tag.
  const handlePress = useSingleTap(() => {
    tapFeedback(ImpactFeedbackStyle.Light);
    onPress();
  });

  return (
    <Animated.View style={[{ transform: [{ scale }] }, disabled && { opacity: 0.5 }]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={label}
        accessibilityState={{ selected: isSelected, disabled }}
        aria-pressed={isSelected}
        disabled={disabled}
        testID={testID}
        onPressIn={() => springTo(0.96)}
        onPressOut={() => springTo(1)}
        onPress={handlePress}
        style={[styles.chip, isSelected && styles.selected]}
      >
        <Text
          fontWeight={isSelected ? 600 : 500}
          fontSize={13}
          textAlign="center"
          color={isSelected ? 'white' : unselectedColor}
        >
          {label}
        </Text>
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  chip: {
    flexGrow: 1,
    width: 150,
    minHeight: 36,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderWidth: 1.5,
    borderRadius: 20,
    borderColor: 'white',
    backgroundColor: 'white',
  },
  selected: { borderColor: brand.navy, backgroundColor: brand.navy },
});
