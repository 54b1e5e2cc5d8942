import { ImageBackground, type ImageSource } from 'expo-image';
import { Dimensions, PixelRatio, StyleSheet, View } from 'react-native';

import { toTitleCase } from '@/services/format/toTitleCase';
import { Text } from '@/theme';
import { getResponsiveFontSize } from '@/theme/textScaling';

const locationBanner = require('@/assets/images/location-banner.png') as number;

type HardwareBadgeProps = {
  productName: string;
  hardwareNumber: string | number;
  /** The background picture. Product and number are written on its right half. */
  logo?: ImageSource | number;
};

/** Shows a unit's product and number in the lower left corner of a picture or map. */
export function HardwareBadge({
  productName,
  hardwareNumber,
  logo = locationBanner,
}: HardwareBadgeProps) {
  return (
    <ImageBackground source={logo} contentFit="fill" style={styles.badge}>
      <View style={styles.texts}>
        <Text {...oneLine} fontWeight={500} fontSize={productSize} lineHeight={productSize * 1.1}>
          {toTitleCase(productName)}
        </Text>
        <Text {...oneLine} fontWeight={700} fontSize={numberSize} lineHeight={numberSize * 1.1}>
          {hardwareNumber}
        </Text>
      </View>
    </ImageBackground>
  );
}

const oneLine = {
  color: 'black',
  numberOfLines: 1,
  adjustsFontSizeToFit: true,
  minimumFontScale: 0.7,
} as const;

const windowWidth = Dimensions.get('window').width;

/** Scales a length, designed for a window 375 points wide, to the window of this phone. */
export const normalize = (length: number) =>
  Math.round(PixelRatio.roundToNearestPixel((length * windowWidth) / 375));

const productSize = getResponsiveFontSize('small');
const numberSize = getResponsiveFontSize('h4');
const badgeWidth = windowWidth * 0.55;

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    left: 0,
    bottom: 0,
    width: badgeWidth,
    height: normalize(60),
    justifyContent: 'center',
    paddingVertical: normalize(8),
    borderTopRightRadius: 50,
    overflow: 'hidden',
    backgroundColor: 'white',
  },
  texts: {
    marginLeft: badgeWidth * 0.55,
    maxWidth: badgeWidth * 0.45,
    paddingRight: normalize(10),
    gap: normalize(1),
  },
});
