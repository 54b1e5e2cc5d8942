import { Image } from 'expo-image';
import { PixelRatio, StyleSheet, useWindowDimensions, View } from 'react-native';

import { Text } from '@/theme';
import { getResponsiveFontSize } from '@/theme/textScaling';

import { getContrastTextColor } from '../helpers/colors';

type TopMembershipDetailsProps = {
  membershipName: string;
  /** "#RRGGBB". */
  colorPrimary?: string | null;
  /** An address, or one of the app's own pictures. */
  logoUrl?: string | number | null;
  isUriLogo?: boolean;
};

/** The header of a membership's screen: its name and logo on a badge in its colour. */
export function TopMembershipDetails({
  membershipName,
  colorPrimary,
  logoUrl,
  isUriLogo = true,
}: TopMembershipDetailsProps) {
  const { width } = useWindowDimensions();
  /** Scales a size from the design, which is 375 points wide, to the window. */
  const scaled = (size: number) => Math.round(PixelRatio.roundToNearestPixel((size * width) / 375));
  const fontSize = getResponsiveFontSize('medium');

  return (
    <View>
      <Image
        aria-hidden
        source={require('@/assets/images/velkaro-vexo/vexo-placeholder.png') as number}
        contentFit="cover"
        transition={500}
        cachePolicy="memory-disk"
        style={{ width: '100%', height: scaled(175) }}
      />
      <View
        style={[
          styles.badge,
          {
            width: width * 0.85,
            minHeight: scaled(50),
            borderTopRightRadius: scaled(50),
            backgroundColor: colorPrimary || 'white',
          },
        ]}
      >
        {!!logoUrl && (
          <Image
            aria-hidden
            source={logoUrl}
            contentFit={isUriLogo ? 'cover' : 'contain'}
            cachePolicy="memory-disk"
            style={[styles.logo, { width: scaled(32), height: scaled(32) }]}
          />
        )}
        <Text
          accessibilityRole="header"
          flex={1}
          color={getContrastTextColor(colorPrimary)}
          fontSize={fontSize}
          lineHeight={fontSize * 1.3}
          numberOfLines={3}
          adjustsFontSizeToFit
          minimumFontScale={0.8}
        >
          {membershipName}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    left: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 6,
    paddingLeft: 20,
    paddingRight: 32,
  },
  logo: { borderWidth: 1, borderColor: 'white', borderRadius: 50, backgroundColor: 'white' },
});
