import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';

import { brand } from '@/theme/brand';

type IconProps = Omit<SvgProps, 'color'> & { color?: string; size?: number };

/** A coin in an open ring. */
export function CreditHoldIcon({ color = brand.secondaryIcon, size = 20, ...props }: IconProps) {
  return (
    <Svg width={size} height={size} viewBox="0 0 13 13" fill="none" {...props}>
      <Path d="M8.6 1.1A5.8 5.8 0 1 0 11.9 4.4" stroke={color} strokeLinecap="round" />
      <Path
        d="M8.1 4.9C7.9 4.2 7.3 3.9 6.5 3.9 5.6 3.9 5 4.3 5 5.1 5 6.9 8.1 5.9 8.1 7.8 8.1 8.6 7.4 9.1 6.5 9.1 5.6 9.1 5 8.7 4.8 8M6.5 3V10"
        stroke={color}
        strokeWidth={0.9}
        strokeLinecap="round"
      />
    </Svg>
  );
}

/** A number sign. */
export function MaxRentalsIcon({ color = brand.secondaryIcon, size = 20, ...props }: IconProps) {
  const side = (size * 11) / 13;
  return (
    <Svg width={side} height={side} viewBox="0 0 11 11" fill="none" {...props}>
      <Path
        d="M4.2 1 3 10M8 1 6.8 10M1.5 3.8H10M1 7.2H9.5"
        stroke={color}
        strokeWidth={1.1}
        strokeLinecap="round"
      />
    </Svg>
  );
}

/** A folded map with a pin. */
export function ServiceAreaIcon({ color = brand.secondaryIcon, size = 20, ...props }: IconProps) {
  return (
    <Svg width={size} height={size} viewBox="0 0 13 13" fill="none" {...props}>
      <Path
        d="M6 3.6 4.4 3 1 4.2V11.8L4.4 10.6 8.2 11.8 11.6 10.6V8M4.4 3V10.6M8.2 9V11.8"
        stroke={color}
        strokeWidth={0.9}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path
        d="M9.4 7.6C8.2 6.2 7.4 5.1 7.4 3.6A2 2 0 0 1 11.4 3.6C11.4 5.1 10.6 6.2 9.4 7.6Z"
        stroke={color}
        strokeWidth={0.9}
        strokeLinejoin="round"
      />
      <Circle cx={9.4} cy={3.6} r={0.6} fill={color} />
    </Svg>
  );
}
