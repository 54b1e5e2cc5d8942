import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import type { Strokes } from './priceLines';

/** Lies behind the prices. */
export function PriceStrokes({ drawings, color }: { drawings: Strokes[]; color?: string }) {
  return drawings.map(({ width, height, place, strokes }, index) => (
    <View key={index} aria-hidden pointerEvents="none" style={[styles.drawing, place]}>
      <Svg width={width} height={height}>
        {strokes.map(stroke => (
          <Path
            key={stroke.path}
            d={stroke.path}
            fill="none"
            stroke={color ?? stroke.color}
            strokeWidth={2}
            strokeLinecap="round"
          />
        ))}
      </Svg>
    </View>
  ));
}

const styles = StyleSheet.create({ drawing: { position: 'absolute' } });
