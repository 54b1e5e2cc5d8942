import { Image } from 'expo-image';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { RentalImage } from '@/catalogue/startRental.types';
import { useAnnounced } from '@/shell/platform/useAnnounced';
import { Column, Text } from '@/theme';
import { getResponsiveFontSize } from '@/theme/textScaling';

/** Tells the rider what to do with the lock, while it opens. */
export function UnlockingPage({ text, subtext, dataImage }: RentalImage) {
  const { height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  useAnnounced([text ?? '', subtext ?? '']);

  return (
    <Column
      flex={1}
      gap={16}
      paddingHorizontal={20}
      paddingTop={top + 16}
      paddingBottom={16}
      alignItems="center"
      justifyContent="center"
      backgroundColor="white"
      style={styles.sheet}
    >
      <Text
        fontSize={getResponsiveFontSize('h2')}
        fontWeight={700}
        textAlign="center"
        numberOfLines={3}
        adjustsFontSizeToFit
        minimumFontScale={0.7}
        maxFontSizeMultiplier={1.1}
      >
        {text}
      </Text>
      <Image source={dataImage} style={[styles.picture, { height: height / 2 }]} />
      <Text
        color="black"
        fontSize={getResponsiveFontSize('h4')}
        fontWeight={600}
        textAlign="center"
        numberOfLines={3}
        adjustsFontSizeToFit
        allowFontScaling={false}
      >
        {subtext}
      </Text>
    </Column>
  );
}

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  picture: { aspectRatio: 0.75, flexShrink: 1, borderRadius: 16 },
});
