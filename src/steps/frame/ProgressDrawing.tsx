import Svg, { Path } from 'react-native-svg';

import type { ProgressIcon } from '@/catalogue/endRental.types';

type DrawingName = ProgressIcon | 'openLock';

type Drawing = {
  /** Relative to the icon's `size`. */
  width: number;
  height: number;
  viewBox: string;
  /** Filled with the icon's colour. */
  path: string;
};

const drawings: Record<DrawingName, Drawing> = {
  arrow: {
    width: 1,
    height: 0.5,
    viewBox: '0 0 34 17',
    path: 'M8.5 0v4.5H28a6 6 0 0 1 6 6V17h-4v-6a2 2 0 0 0-2-2H8.5v4L0 6.5Z',
  },
  boxes: {
    width: 1.05,
    height: 1,
    viewBox: '0 0 42 40',
    path: 'M16 0h10v10H16ZM19 3v4h4V3ZM30 12h10v10H30ZM33 15v4h4v-4ZM16 26h10v10H16ZM19 29v4h4v-4ZM9 11v4h16v5H9v4L0 17.5Z',
  },
  pin: {
    width: 1,
    height: 1,
    viewBox: '0 0 43 43',
    path: 'M21.5 2C12.9 2 6 8.9 6 17.5 6 28 21.5 41 21.5 41S37 28 37 17.5C37 8.9 30.1 2 21.5 2ZM21.5 9.5a8 8 0 1 1 0 16 8 8 0 0 1 0-16ZM21.5 13.5a4 4 0 1 0 0 8 4 4 0 0 0 0-8Z',
  },
  lock: {
    width: 0.7,
    height: 0.933,
    viewBox: '0 0 21 28',
    path: 'M3.5 10V7a7 7 0 0 1 14 0v3H18a3 3 0 0 1 3 3v12a3 3 0 0 1-3 3H3a3 3 0 0 1-3-3V13a3 3 0 0 1 3-3ZM6.5 10h8V7a4 4 0 0 0-8 0ZM10.5 15.5a2.3 2.3 0 0 0-1.2 4.3V23h2.4v-3.2a2.3 2.3 0 0 0-1.2-4.3Z',
  },
  openLock: {
    width: 0.73,
    height: 0.933,
    viewBox: '0 0 22 28',
    path: 'M3.5 10V7a7 7 0 0 1 13.5-2.5l-2.8 1.2A4 4 0 0 0 6.5 7v3H18a3 3 0 0 1 3 3v12a3 3 0 0 1-3 3H3a3 3 0 0 1-3-3V13a3 3 0 0 1 3-3ZM10.5 15.5a2.3 2.3 0 0 0-1.2 4.3V23h2.4v-3.2a2.3 2.3 0 0 0-1.2-4.3Z',
  },
  picture: {
    width: 0.8,
    height: 0.7,
    viewBox: '0 0 26 22',
    path: 'M3 0h20a3 3 0 0 1 3 3v16a3 3 0 0 1-3 3H3a3 3 0 0 1-3-3V3a3 3 0 0 1 3-3ZM2.8 3v13.2l6.2-6.4 5 5 3.2-3 6 5.2V3ZM17.5 5a2.3 2.3 0 1 1 0 4.6 2.3 2.3 0 0 1 0-4.6Z',
  },
  ring: {
    width: 1,
    height: 1,
    viewBox: '0 0 36 36',
    path: 'M15 1a14 14 0 0 1 11.3 22.2l7.8 7.8-3.1 3.1-7.8-7.8A14 14 0 1 1 15 1ZM15 5.4a9.6 9.6 0 1 0 0 19.2 9.6 9.6 0 0 0 0-19.2Z',
  },
};

type ProgressDrawingProps = { icon: DrawingName; color: string; size: number };

export function ProgressDrawing({ icon, color, size }: ProgressDrawingProps) {
  const { width, height, viewBox, path } = drawings[icon];
  return (
    <Svg width={width * size} height={height * size} viewBox={viewBox}>
      <Path d={path} fill={color} fillRule="evenodd" />
    </Svg>
  );
}
