import Svg, { Circle, Path, Rect } from 'react-native-svg';

import { brand } from '@/theme/brand';

type SmsIconProps = { width?: number; height?: number; color?: string };

/** A phone that has received a message. */
export function SmsIcon({ width = 105, height = 129, color = brand.lightGreen }: SmsIconProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 105 129" fill="none">
      <Rect x={3} y={11} width={66} height={115} rx={11} stroke={color} strokeWidth={5} />
      <Path d="M29 22h14M31 115h10" stroke={color} strokeWidth={4} strokeLinecap="round" />
      <Path
        d="M40 33h48a12 12 0 0 1 12 12v24a12 12 0 0 1-12 12H56L42 94V81h-2a12 12 0 0 1-12-12V45a12 12 0 0 1 12-12Z"
        fill="white"
        stroke={color}
        strokeWidth={5}
        strokeLinejoin="round"
      />
      <Circle cx={64} cy={57} r={16} fill={color} />
      <Path
        d="m56.500 57.500 5.500 5.500 10-11"
        stroke="white"
        strokeWidth={4}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
