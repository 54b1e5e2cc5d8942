import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import Svg, { G, Path } from 'react-native-svg';

import { Column, Row, Text, type Color, type StackProps } from '@/theme';

import { CameraGlyph } from './CameraGlyph';

export type ItemDrawingProps = {
  /** Stands in for the item's own name. */
  text?: string;
  iconColor?: string;
  textColor?: Color;
  fontSize?: number;
  gap?: StackProps['gap'];
  /** "vertical" puts the name under the drawing. */
  direction?: 'horizontal' | 'vertical';
  alignItems?: StackProps['alignItems'];
  textStyle?: StyleProp<TextStyle>;
  noText?: boolean;
};

type Item = { name: string; gap: StackProps['gap'] } & Pick<
  { width: number; height: number; viewBox: string; drawing: ReactNode },
  'width' | 'height' | 'viewBox' | 'drawing'
>;

const kayak: Item = {
  name: 'Kayak',
  gap: '$5',
  width: 15,
  height: 30,
  viewBox: '0 0 15 39',
  drawing: (
    <Path
      fillRule="evenodd"
      d="M7.5 0C11 5 14.2 12.500 14.200 19.500S11 34 7.500 39C4 34 .8 26.500 .8 19.500S4 5 7.500 0ZM4.500 15.500v1.800h6v-1.800ZM4.500 21.700v1.800h6v-1.800Z"
    />
  ),
};

const lifeJacket: Item = {
  name: 'Life Jacket',
  gap: '$3',
  width: 25,
  height: 33,
  viewBox: '0 0 31 33',
  drawing: <Path d="M3 2h8l3 8v21H3ZM28 2h-8l-3 8v21h11Z" />,
};

const paddle: Item = {
  name: 'Paddle',
  gap: '$3',
  width: 24,
  height: 33,
  viewBox: '10 0 17 43',
  drawing: (
    <Path d="M17.500 10h2v23h-2ZM18.500 0q4 0 4 6t-4 6-4-6 4-6ZM18.500 31q4 0 4 6t-4 6-4-6 4-6Z" />
  ),
};

const lock: Item = {
  name: 'Lock',
  gap: '$5',
  width: 18,
  height: 26,
  viewBox: '0 0 15 19',
  drawing: (
    <Path
      fillRule="evenodd"
      d="M3 8V5a4.500 4.500 0 0 1 9 0v3h.8Q14.500 8 14.500 9.700v7.600Q14.500 19 12.800 19H2.200Q.5 19 .5 17.300V9.700Q.5 8 2.200 8ZM5 8h5V5a2.500 2.500 0 0 0-5 0ZM7.500 11.600a1.900 1.900 0 1 0 0 3.800 1.900 1.900 0 0 0 0-3.800Z"
    />
  ),
};

const camera: Item = {
  name: 'Camera',
  gap: '$5',
  width: 25,
  height: 23,
  viewBox: '10 12 21 17',
  drawing: <CameraGlyph />,
};

export const KayakIconText = (props: ItemDrawingProps) => <ItemDrawing item={kayak} {...props} />;
export const LifeJacketIconText = (props: ItemDrawingProps) => (
  <ItemDrawing item={lifeJacket} {...props} />
);
export const PaddleIconText = (props: ItemDrawingProps) => <ItemDrawing item={paddle} {...props} />;
export const LockIconText = (props: ItemDrawingProps) => <ItemDrawing item={lock} {...props} />;
/** Always white: it stands on coloured buttons. */
export const CameraIconText = (props: ItemDrawingProps) => <ItemDrawing item={camera} {...props} />;

function ItemDrawing({
  item,
  text = item.name,
  iconColor = '#4586C6',
  textColor = '#000000',
  fontSize = 16,
  gap = item.gap,
  direction,
  alignItems = 'center',
  textStyle,
  noText = false,
}: ItemDrawingProps & { item: Item }) {
  const Stack = direction === 'vertical' ? Column : Row;
  return (
    <Stack alignItems={alignItems} gap={gap}>
      <Svg width={item.width} height={item.height} viewBox={item.viewBox}>
        <G fill={iconColor}>{item.drawing}</G>
      </Svg>
      {!noText && (
        <Text
          fontFamily="MontserratSemiBold"
          fontSize={fontSize}
          color={textColor}
          style={textStyle}
        >
          {text}
        </Text>
      )}
    </Stack>
  );
}
