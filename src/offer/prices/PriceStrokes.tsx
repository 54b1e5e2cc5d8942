import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import type { StrokeDrawing } from './strokes';

/** Draws the coloured lines behind the prices. `color` replaces their own colours. */
export function PriceStrokes({ drawings, color }: { drawings: StrokeDrawing[]; color?: string }) {
  return drawings.map(({ width, height, position, strokes }, index) => (
    <View key={index} aria-hidden pointerEvents="none" style={[styles.drawing, position]}>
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
