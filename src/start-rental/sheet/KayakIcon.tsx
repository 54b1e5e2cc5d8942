import { View } from 'react-native';
import Svg, { Path, Rect } from 'react-native-svg';

/** A kayak, seen from above. */
export function KayakIcon({ size = 24, color = 'white' }: { size?: number; color?: string }) {
  return (
    <View style={{ width: size, height: size, alignItems: 'center' }}>
      <Svg aria-hidden width={(size * 20) / 49} height={size} viewBox="0 0 20 49">
        <Path
          d="M10 0C16 8 20 16 20 24.500S16 41 10 49C4 41 0 33 0 24.500S4 8 10 0ZM10 5C5.600 11.500 3 18 3 24.500S5.600 37.500 10 44C14.400 37.500 17 31 17 24.500S14.400 11.500 10 5Z"
          fill={color}
          fillRule="evenodd"
        />
        <Rect x={3} y={17} width={14} height={3} fill={color} />
        <Rect x={3} y={29} width={14} height={3} fill={color} />
      </Svg>
    </View>
  );
}
