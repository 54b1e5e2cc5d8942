import type { StyleProp, TextStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { Column, Row, Text, type Color, type StackProps } from '@/theme';
import { brand } from '@/theme/brand';

import { cameraPath, kayakPath, lifeJacketPath, lockPath, paddlePath } from './itemPaths';

export type ItemDrawingProps = {
  /** Replaces the item's own name. */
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

type Item = {
  name: string;
  width: number;
  height: number;
  viewBox: string;
  path: string;
  gap: StackProps['gap'];
  /** Replaces `iconColor`. */
  fixedColor?: string;
};

const items = {
  kayak: {
    name: 'Kayak',
    width: 15,
    height: 30,
    viewBox: '0 0 15 39',
    path: kayakPath,
    gap: '$5',
  },
  lifeJacket: {
    name: 'Life Jacket',
    width: 25,
    height: 33,
    viewBox: '0 0 31 33',
    path: lifeJacketPath,
    gap: '$3',
  },
  paddle: {
    name: 'Paddle',
    width: 24,
    height: 33,
    viewBox: '10 0 17 43',
    path: paddlePath,
    gap: '$3',
  },
  lock: {
    name: 'Lock',
    width: 18,
    height: 26,
    viewBox: '0 0 15 19',
    path: lockPath,
    gap: '$5',
  },
  camera: {
    name: 'Camera',
    width: 25,
    height: 23,
    viewBox: '10 12 21 17',
    path: cameraPath,
    gap: '$5',
    // This icon is only used on coloured buttons.
    fixedColor: 'white',
  },
} satisfies Record<string, Item>;

const drawingOf = (item: Item) => (props: ItemDrawingProps) => (
  <ItemDrawing item={item} {...props} />
);

export const KayakIconText = drawingOf(items.kayak);
export const LifeJacketIconText = drawingOf(items.lifeJacket);
export const PaddleIconText = drawingOf(items.paddle);
export const LockIconText = drawingOf(items.lock);
export const CameraIconText = drawingOf(items.camera);

function ItemDrawing({
  item,
  text,
  iconColor = brand.blue,
  textColor = 'black',
  fontSize = 16,
  gap,
  direction,
  alignItems = 'center',
  textStyle,
  noText = false,
}: ItemDrawingProps & { item: Item }) {
  const Stack = direction === 'vertical' ? Column : Row;
  return (
    <Stack alignItems={alignItems} gap={gap ?? item.gap}>
      <Svg width={item.width} height={item.height} viewBox={item.viewBox}>
        <Path d={item.path} fill={item.fixedColor ?? iconColor} fillRule="evenodd" />
      </Svg>
      {!noText && (
        <Text fontWeight={600} fontSize={fontSize} color={textColor} style={textStyle}>
          {text ?? item.name}
        </Text>
      )}
    </Stack>
  );
}
