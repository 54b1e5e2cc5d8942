import { Pressable } from 'react-native';

import { Icon, Row, type Color } from '@/theme';
import { brand } from '@/theme/brand';

type StarRatingProps = {
  rating: number;
  onRatingChange?: (rating: number) => void;
  size?: number;
  disabled?: boolean;
  color?: Color;
};

const stars = [1, 2, 3, 4, 5];

export function StarRating({
  rating,
  onRatingChange,
  size = 48,
  disabled = false,
  color = disabled ? brand.disabled : brand.gold,
}: StarRatingProps) {
  const verticalSlop = Math.max(0, (44 - size) / 2);
  return (
    <Row
      accessibilityRole="radiogroup"
      width="100%"
      gap="$2"
      justifyContent="center"
      backgroundColor="white"
      borderRadius={8}
    >
      {stars.map(star => (
        <Pressable
          key={star}
          accessibilityRole="radio"
          aria-label={`${star} / 5`}
          aria-checked={star === Math.floor(rating)}
          disabled={disabled}
          hitSlop={{ top: verticalSlop, bottom: verticalSlop, left: 3.5, right: 3.5 }}
          onPress={() => onRatingChange?.(star)}
        >
          <Icon
            name={rating >= star ? 'star' : 'star-outline'}
            color={rating >= star ? color : brand.disabled}
            size={size}
          />
        </Pressable>
      ))}
    </Row>
  );
}
