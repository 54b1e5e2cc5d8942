import Svg, { G, Path } from 'react-native-svg';

import { brandMark } from '@/assets/brandMark';
import { brand } from '@/theme/brand';

const WIDTH = 25;
const HEIGHT = 13;
const scale = HEIGHT / brandMark.height;

/** The logo of Vexo, the membership that is valid in all systems. */
export function VexoLogo({ width = WIDTH, height = HEIGHT }: { width?: number; height?: number }) {
  return (
    <Svg width={width} height={height} viewBox={`0 0 ${WIDTH} ${HEIGHT}`}>
      <G transform={`translate(${(WIDTH - brandMark.width * scale) / 2} 0) scale(${scale})`}>
        {brandMark.stripes.map(stripe => (
          <Path key={stripe} d={stripe} fill={brand.coral} />
        ))}
        <Path d={brandMark.letter} fill={brand.teal} />
      </G>
    </Svg>
  );
}
