import Svg, { Path } from 'react-native-svg';

import { brandMark } from '@/assets/brandMark';
import { brand } from '@/theme/brand';

// Each icon is a single path, since the tab bar is part of the first screen and must render quickly.
type TabIconProps = { color?: string; size?: number };

const SCAN_FRAME_CORNERS =
  'M.5 8.5v-3a5 5 0 0 1 5-5h3a1.3 1.3 0 0 1 0 2.6h-3a2.4 2.4 0 0 0-2.4 2.4v3a1.3 1.3 0 0 1-2.6 0Z' +
  'M14.5.5h3a5 5 0 0 1 5 5v3a1.3 1.3 0 0 1-2.6 0v-3a2.4 2.4 0 0 0-2.4-2.4h-3a1.3 1.3 0 0 1 0-2.6Z' +
  'M22.5 14.5v3a5 5 0 0 1-5 5h-3a1.3 1.3 0 0 1 0-2.6h3a2.4 2.4 0 0 0 2.4-2.4v-3a1.3 1.3 0 0 1 2.6 0Z' +
  'M8.5 22.5h-3a5 5 0 0 1-5-5v-3a1.3 1.3 0 0 1 2.6 0v3a2.4 2.4 0 0 0 2.4 2.4h3a1.3 1.3 0 0 1 0 2.6Z';

export function ScanFrameIcon({ color = 'white', size = 26 }: TabIconProps) {
  return (
    <Svg width={size} height={size} viewBox="0 0 23 23">
      <Path d={SCAN_FRAME_CORNERS} fill={color} stroke={brand.text} strokeWidth={0.5} />
    </Svg>
  );
}

// The brand mark is taller than the other icons. A negative margin keeps it from taking more space.
const EXTRA_HEIGHT = 4.5;
const BRAND_MARK = [brandMark.letter, ...brandMark.stripes].join('');

export function BrandMarkIcon({ color = brand.teal, size = 26 }: TabIconProps) {
  return (
    <Svg
      width={size}
      height={size + EXTRA_HEIGHT}
      style={{ marginVertical: -EXTRA_HEIGHT / 2 }}
      viewBox={`0 0 ${brandMark.width} ${brandMark.height}`}
    >
      <Path d={BRAND_MARK} fill={color} />
    </Svg>
  );
}

export function LocationPinIcon({ color = brand.teal, size = 26 }: TabIconProps) {
  return (
    <Svg width={size} height={size} viewBox="0 0 25 25">
      <Path
        fill={color}
        fillRule="evenodd"
        d="M12.5 1a9 9 0 0 0-9 9c0 6 6.5 12 8.3 13.7a1 1 0 0 0 1.4 0C15 22 21.5 16 21.5 10a9 9 0 0 0-9-9Zm0 4.5a4.5 4.5 0 1 1 0 9 4.5 4.5 0 0 1 0-9ZM10.3 10a2.2 2.2 0 1 0 4.4 0 2.2 2.2 0 1 0-4.4 0Z"
      />
    </Svg>
  );
}

export function PersonIcon({ color = 'white', size = 26 }: TabIconProps) {
  return (
    <Svg width={size} height={size} viewBox="0 2 26 21">
      <Path
        fill={color}
        d="M8 7.5a5 5 0 1 0 10 0 5 5 0 1 0-10 0ZM13 14.5c-5.3 0-9.2 3-9.2 6.9 0 .9.7 1.6 1.6 1.6h15.2c.9 0 1.6-.7 1.6-1.6 0-3.9-3.9-6.9-9.2-6.9Z"
      />
    </Svg>
  );
}
