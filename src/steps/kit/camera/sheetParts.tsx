import { Image } from 'expo-image';
import { useState } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';

import { SheetHandle } from '@/shell/components/SheetHandle';
import { Text } from '@/theme';
import { brand } from '@/theme/brand';

import type { InstructionSheetProps } from './InstructionSheet.types';

const EXPANDED_HEIGHT = Dimensions.get('window').height * 0.33;
const COLLAPSED_HEIGHT = 70;
export const SPRING_CONFIG = { damping: 18, stiffness: 180, mass: 1 };
/** Extends the sheet below the screen, so that its lower edge stays hidden when the spring overshoots. */
const HEIGHT_BELOW_SCREEN = 60;
/** The picture is left out if the texts leave it less height than this. */
const MIN_PICTURE_HEIGHT = 32;

export const SheetHeader = ({ headerText }: InstructionSheetProps) => (
  <>
    <SheetHandle />
    <Text
      accessibilityRole="header"
      fontWeight={600}
      fontSize={16}
      lineHeight={20}
      color={brand.text}
      textAlign="center"
      numberOfLines={3}
      adjustsFontSizeToFit
    >
      {headerText}
    </Text>
  </>
);

export function SheetInstruction({ imageSource, descriptionText }: InstructionSheetProps) {
  const [pictureAreaHeight, setPictureAreaHeight] = useState(0);

  return (
    <>
      <View
        onLayout={({ nativeEvent }) => setPictureAreaHeight(nativeEvent.layout.height)}
        style={styles.pictureArea}
      >
        {pictureAreaHeight >= MIN_PICTURE_HEIGHT && (
          <Image source={imageSource} contentFit="contain" style={styles.picture} />
        )}
      </View>
      <Text
        fontSize={13}
        lineHeight={17}
        color={brand.secondaryText}
        textAlign="center"
        numberOfLines={3}
        adjustsFontSizeToFit
      >
        {descriptionText}
      </Text>
    </>
  );
}

export function sheetLayout(bottomInset: number) {
  const expandedHeight = EXPANDED_HEIGHT + bottomInset;
  return {
    expandedHeight,
    collapsedHeight: COLLAPSED_HEIGHT + bottomInset,
    styles: {
      captureButton: [styles.captureButton, { bottom: expandedHeight + 20 }],
      sheet: [styles.sheet, { height: expandedHeight + HEIGHT_BELOW_SCREEN }],
      content: [styles.content, { marginBottom: 16 + bottomInset + HEIGHT_BELOW_SCREEN }],
    },
  };
}

const styles = StyleSheet.create({
  captureButton: { position: 'absolute', left: 0, right: 0 },
  sheet: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: -HEIGHT_BELOW_SCREEN,
    paddingHorizontal: 20,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: 'white',
    boxShadow: '0 -4px 16px rgba(0, 0, 0, 0.15)',
  },
  content: { flex: 1, gap: 8, paddingTop: 8 },
  pictureArea: { flex: 1 },
  picture: {
    flex: 1,
    aspectRatio: 4 / 3,
    alignSelf: 'center',
    borderRadius: 12,
    // The same colour as the pictures' own background, so that upright ones seem to fill the frame.
    backgroundColor: brand.paleTeal,
    pointerEvents: 'none',
  },
});
