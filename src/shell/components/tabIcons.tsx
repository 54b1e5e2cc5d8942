import Svg, { Circle, Path } from 'react-native-svg';

import { brandMark } from '@/assets/brandMark';
import { brand } from '@/theme/brand';

type TabIconProps = { color?: string; size?: number };

const CORNER =
  'M.5 8.5V5.5a5 5 0 0 1 5-5h3a1.3 1.3 0 0 1 0 2.6h-3a2.4 2.4 0 0 0-2.4 2.4v3a1.3 1.3 0 0 1-2.6 0Z';

export function ScanFrameIcon({ color = 'white', size = 26 }: TabIconProps) {
  return (
    <Svg width={size} height={size} viewBox="0 0 23 23">
      {[0, 90, 180, 270].map(degrees => (
        <Path
          key={degrees}
          d={CORNER}
          transform={`rotate(${degrees} 11.5 11.5)`}
          fill={color}
          stroke={brand.ink}
          strokeWidth={0.5}
        />
      ))}
    </Svg>
  );
}

// The mark stands in a taller box than the other icons but takes no more room beside them.
const EXTRA_HEIGHT = 4.5;

export function BrandMarkIcon({ color = brand.teal, size = 26 }: TabIconProps) {
  return (
    <Svg
      width={size}
      height={size + EXTRA_HEIGHT}
      style={{ marginVertical: -EXTRA_HEIGHT / 2 }}
      viewBox={`0 0 ${brandMark.width} ${brandMark.height}`}
    >
      {[brandMark.letter, ...brandMark.stripes].map(path => (
        <Path key={path} d={path} fill={color} />
      ))}
    </Svg>
  );
}

export function LocationPinIcon({ color = brand.teal, size = 26 }: TabIconProps) {
  return (
    <Svg width={size} height={size} viewBox="0 0 25 25">
      <Path
        fill={color}
        fillRule="evenodd"
        d="M12.5 1a9 9 0 0 0-9 9c0 6 6.5 12 8.3 13.7a1 1 0 0 0 1.4 0C15 22 21.5 16 21.5 10a9 9 0 0 0-9-9Zm0 4.5a4.5 4.5 0 1 1 0 9 4.5 4.5 0 0 1 0-9Z"
      />
      <Circle cx={12.5} cy={10} r={2.2} fill={color} />
    </Svg>
  );
}

export function PersonIcon({ color = 'white', size = 26 }: TabIconProps) {
  return (
    <Svg width={size} height={size} viewBox="0 2 26 21">
      <Circle cx={13} cy={7.5} r={5} fill={color} />
      <Path
        fill={color}
        d="M13 14.5c-5.3 0-9.2 3-9.2 6.9 0 .9.7 1.6 1.6 1.6h15.2c.9 0 1.6-.7 1.6-1.6 0-3.9-3.9-6.9-9.2-6.9Z"
      />
    </Svg>
  );
}
