import type { ReactNode } from 'react';
import {
  Dimensions,
  StyleSheet,
  useWindowDimensions,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { Text } from '@/theme';
import { brand } from '@/theme/brand';
import { getResponsiveFontSize } from '@/theme/textScaling';

import { bandLines, titleShare } from './bandLines';

const titleLooks = {
  heading: { fontFamily: 'MontserratBold', fontSize: getResponsiveFontSize('h5') },
  sentence: { fontFamily: 'MontserratSemiBold', fontSize: getResponsiveFontSize('medium') },
} as const;

type BottomBandProps = {
  title: string;
  /** 'sentence': a question or a hint, in smaller letters. */
  look?: keyof typeof titleLooks;
  /** Whether decorative lines fill the space beside the title. */
  hasLines?: boolean;
  titleHeight?: number;
  backgroundColor?: string;
  /** Stands on a white card under the title. */
  children?: ReactNode;
  cardStyle?: StyleProp<ViewStyle>;
};

const windowWidth = Dimensions.get('window').width;
/** A larger title needs the whole width, so the decorative lines beside it are left out. */
const MAX_FONT_SCALE_WITH_LINES = 1.5;

/** The coloured band at the bottom of a screen: a title, and below it the buttons. */
export function BottomBand({
  title,
  look = 'heading',
  hasLines = true,
  titleHeight = 50,
  backgroundColor = brand.navy,
  children,
  cardStyle,
}: BottomBandProps) {
  const { fontScale } = useWindowDimensions();
  const showsLines = hasLines && fontScale <= MAX_FONT_SCALE_WITH_LINES;

  return (
    <View style={[styles.band, { backgroundColor }]}>
      <View style={[styles.strip, { minHeight: titleHeight }]}>
        {showsLines &&
          bandLines(windowWidth, fontScale, titleHeight).map(line => (
            <View
              key={`${line.from} ${line.y}`}
              style={[
                styles.line,
                {
                  backgroundColor: line.color,
                  left: line.from - 1,
                  width: line.to - line.from + 2,
                  top: line.y - 1,
                },
              ]}
            />
          ))}
        <Text
          accessibilityRole="header"
          color="white"
          {...titleLooks[look]}
          textAlign="center"
          numberOfLines={2}
          adjustsFontSizeToFit
          minimumFontScale={0.65}
          style={showsLines && [styles.title, { maxWidth: windowWidth * titleShare(fontScale) }]}
        >
          {title}
        </Text>
      </View>
      {children && <View style={[styles.card, cardStyle]}>{children}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  band: { width: '100%', minHeight: 120 },
  // Keeps the title away from the lines beside it.
  title: { paddingHorizontal: 6 },
  strip: {
    paddingVertical: 4,
    paddingHorizontal: '5%',
    alignItems: 'center',
    justifyContent: 'center',
  },
  line: { position: 'absolute', height: 2, borderRadius: 1 },
  card: {
    alignItems: 'center',
    paddingTop: 16,
    paddingBottom: 18,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: 'white',
  },
});
