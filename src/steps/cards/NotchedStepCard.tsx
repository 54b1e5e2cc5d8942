import type { ReactNode } from 'react';
import { View, type ColorValue, type StyleProp, type ViewStyle } from 'react-native';

import type { NotchPosition } from '@/catalogue/endRental.types';
import { Column, type StackProps } from '@/theme';
import { brand } from '@/theme/brand';

const DEFAULT_NOTCH: NotchPosition = { vertical: 'top', horizontal: 'left', offset: 30 };
const CARD_GAP = 16;

type NotchedStepCardProps = Omit<StackProps, 'style'> & {
  notchPosition?: NotchPosition;
  notchWidth?: number;
  notchHeight?: number;
  /** The colour of the gap in the border. White by default. */
  notchColor?: ColorValue;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A white card whose border is interrupted near one corner. Other props go to the card itself. */
export function NotchedStepCard({
  notchPosition,
  notchWidth,
  notchHeight,
  notchColor,
  style,
  children,
  ...cardProps
}: NotchedStepCardProps) {
  return (
    <View style={style}>
      <Column
        backgroundColor="white"
        borderWidth={2}
        borderColor={brand.teal}
        borderRadius={12}
        marginBottom={CARD_GAP}
        overflow="hidden"
        {...cardProps}
      >
        {children}
      </Column>
      <Notch position={notchPosition} width={notchWidth} height={notchHeight} color={notchColor} />
    </View>
  );
}

type NotchProps = {
  position?: NotchPosition;
  width?: number;
  height?: number;
  color?: ColorValue;
};

export function Notch({
  position: { vertical, horizontal, offset } = DEFAULT_NOTCH,
  width = 27,
  height = 4,
  color = 'white',
}: NotchProps) {
  return (
    <View
      style={{
        position: 'absolute',
        zIndex: 1,
        width,
        height,
        backgroundColor: color,
        [horizontal]: offset,
        // With `bottom: 0`, the notch would be below the card, in its margin.
        [vertical]: vertical === 'top' ? -2 : CARD_GAP,
      }}
    />
  );
}
