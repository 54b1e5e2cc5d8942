import { Image } from 'expo-image';
import { useState } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';

import { SheetHandle } from '@/shell/components/SheetHandle';
import { Text } from '@/theme';
import { brand } from '@/theme/brand';

import type { InstructionSheetProps } from './InstructionSheet.types';

const EXPANDED_HEIGHT = Dimensions.get('window').height * 0.33;
const COLLAPSED_HEIGHT = 70;
export const SNAP_THRESHOLD = (EXPANDED_HEIGHT - COLLAPSED_HEIGHT) * 0.4;
export const SPRING_CONFIG = { damping: 18, stiffness: 180, mass: 1 };
/** Extends the sheet below the screen, so that its lower edge stays hidden when the spring overshoots. */
const HEIGHT_BELOW_SCREEN = 60;
/** The picture is left out when the texts leave it less room than this. */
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
  const [roomForPicture, setRoomForPicture] = useState(0);

  return (
    <>
      <View
        onLayout={({ nativeEvent }) => setRoomForPicture(nativeEvent.layout.height)}
        style={styles.room}
      >
        {roomForPicture >= MIN_PICTURE_HEIGHT && (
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

/** The sheet's heights when expanded and collapsed, and its styles in the expanded state. */
export const sheetLayout = (bottomInset: number) => {
  const expanded = EXPANDED_HEIGHT + bottomInset;
  return {
    expanded,
    collapsed: COLLAPSED_HEIGHT + bottomInset,
    capture: [styles.capture, { bottom: expanded + 20 }],
    sheet: [styles.sheet, { height: expanded + HEIGHT_BELOW_SCREEN }],
    content: [styles.content, { marginBottom: 16 + bottomInset + HEIGHT_BELOW_SCREEN }],
  };
};

const styles = StyleSheet.create({
  capture: { position: 'absolute', left: 0, right: 0 },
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
  room: { flex: 1 },
  picture: {
    flex: 1,
    aspectRatio: 4 / 3,
    alignSelf: 'center',
    borderRadius: 12,
    // The background of the pictures themselves, so that upright ones fill the frame, too.
    backgroundColor: brand.paleTeal,
    pointerEvents: 'none',
  },
});
