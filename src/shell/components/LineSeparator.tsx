import Svg, { Path } from 'react-native-svg';

import { brand } from '@/theme/brand';

export function LineSeparator({ width = '100%' }: { width?: number | `${number}%` }) {
  return (
    <Svg aria-hidden width={width} height={2} viewBox="0 0 357 1" fill="none">
      <Path d="M0.250 0.500H252.750" stroke={brand.teal} strokeLinecap="round" />
      <Path
        d="M264.250 0.500H339.750M348.250 0.500H356.750"
        stroke={brand.orange}
        strokeLinecap="round"
      />
    </Svg>
  );
}
