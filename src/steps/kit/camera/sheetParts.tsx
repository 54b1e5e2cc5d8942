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
/** The spring swings past its end; the sheet must not show its lower edge then. */
const ROOM_BELOW = 60;
/** Long or large texts on a short phone leave the picture no more than a dot. */
const SMALLEST_PICTURE = 32;

export const SheetHeader = ({ headerText }: InstructionSheetProps) => (
  <>
    <SheetHandle />
    <Text
      accessibilityRole="header"
      fontWeight={600}
      fontSize={16}
      lineHeight={20}
      color={brand.ink}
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
        {roomForPicture >= SMALLEST_PICTURE && (
          <Image source={imageSource} contentFit="contain" style={styles.picture} />
        )}
      </View>
      <Text
        fontSize={13}
        lineHeight={17}
        color={brand.muted}
        textAlign="center"
        numberOfLines={3}
        adjustsFontSizeToFit
      >
        {descriptionText}
      </Text>
    </>
  );
}

/** How high the sheet stands at each end of its way, and the styles that it has while it is open. */
export const sheetLayout = (bottomInset: number) => {
  const expanded = EXPANDED_HEIGHT + bottomInset;
  return {
    expanded,
    collapsed: COLLAPSED_HEIGHT + bottomInset,
    capture: [styles.capture, { bottom: expanded + 20 }],
    sheet: [styles.sheet, { height: expanded + ROOM_BELOW }],
    content: [styles.content, { marginBottom: 16 + bottomInset + ROOM_BELOW }],
  };
};

const styles = StyleSheet.create({
  capture: { position: 'absolute', left: 0, right: 0 },
  sheet: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: -ROOM_BELOW,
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
    // The drawings' own: upright ones get the same frame as the others.
    backgroundColor: brand.mint,
    pointerEvents: 'none',
  },
});
