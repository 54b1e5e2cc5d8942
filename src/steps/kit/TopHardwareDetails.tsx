import { ImageBackground, type ImageSource } from 'expo-image';
import { Dimensions, PixelRatio, StyleSheet, View } from 'react-native';

import { toTitleCase } from '@/services/format';
import { getResponsiveFontSize } from '@/theme/textScaling';
import { Text } from '@/theme';

import { SystemBanner } from './SystemBanner';

type TopHardwareDetailsProps = {
  productName: string;
  hardwareNumber: string | number;
  /** The ground of the badge; the product and its number stand on its right part. */
  logo?: ImageSource | number;
  system_gid: string | null | undefined;
};

/** The system's banner, with a badge that names what the rider has rented. */
export function TopHardwareDetails({
  productName,
  hardwareNumber,
  logo = locationBanner,
  system_gid,
}: TopHardwareDetailsProps) {
  return (
    <View style={styles.hero}>
      <SystemBanner system_gid={system_gid} style={StyleSheet.absoluteFill} />
      <ImageBackground source={logo} contentFit="fill" style={styles.badge}>
        <View style={styles.texts}>
          <Text
            fontFamily="MontserratMedium"
            fontSize={productSize}
            lineHeight={productSize * 1.1}
            color="black"
            numberOfLines={1}
            adjustsFontSizeToFit
            minimumFontScale={0.7}
          >
            {toTitleCase(productName)}
          </Text>
          <Text
            fontFamily="MontserratBold"
            fontSize={numberSize}
            lineHeight={numberSize * 1.1}
            color="black"
            numberOfLines={1}
            adjustsFontSizeToFit
            minimumFontScale={0.7}
          >
            {hardwareNumber}
          </Text>
        </View>
      </ImageBackground>
    </View>
  );
}

const windowWidth = Dimensions.get('window').width;
const normalize = (length: number) =>
  Math.round(PixelRatio.roundToNearestPixel((length * windowWidth) / 375));

const locationBanner = require('@/assets/images/location-banner.png') as number;

const productSize = getResponsiveFontSize('small');
const numberSize = getResponsiveFontSize('h4');
const badgeWidth = windowWidth * 0.55;

const styles = StyleSheet.create({
  hero: { height: normalize(175), overflow: 'hidden', backgroundColor: '#E0E0E0' },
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
