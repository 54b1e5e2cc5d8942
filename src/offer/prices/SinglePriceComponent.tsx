import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { Text } from '@/theme';
import { brand } from '@/theme/brand';

/** One price in a frame that is open at two places. */
export function SinglePriceComponent({ price }: { price: string }) {
  return (
    <View style={styles.box}>
      <Svg
        aria-hidden
        width="100%"
        height="100%"
        viewBox="0 0 358 62"
        preserveAspectRatio="none"
        fill="none"
        style={StyleSheet.absoluteFill}
      >
        <Path
          d="M290.6 .5H19.7A19.2 19.2 0 0 0 .5 19.7V42.3A19.2 19.2 0 0 0 19.7 61.5H31"
          stroke={brand.orange}
        />
        <Path
          d="M68 61.5H338.3A19.2 19.2 0 0 0 357.5 42.3V19.7A19.2 19.2 0 0 0 338.3 .5H319.15"
          stroke={brand.lightGreen}
        />
      </Svg>
      <Text color="black" fontWeight={600} fontSize={18}>
        {price}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    width: '100%',
    minHeight: 62,
    justifyContent: 'center',
    paddingVertical: 8,
    paddingHorizontal: 18,
  },
});
