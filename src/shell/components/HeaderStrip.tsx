import { Dimensions, StyleSheet, useWindowDimensions, View } from 'react-native';

import { Text, type Color, type TextProps } from '@/theme';
import { getResponsiveFontSize } from '@/theme/textScaling';

import { headerLines, STRIP_HEIGHT, titleShare, type LineColors } from './bottomHeaderLayout';

type HeaderStripProps = {
  title: string;
  /** Leaves out the lines beside the title. */
  onlyShowText?: boolean;
  height?: number;
  color?: Color;
  fontFamily?: TextProps['fontFamily'];
  fontSize?: number;
  lineColors?: LineColors;
};

const windowWidth = Dimensions.get('window').width;
/** Larger text needs the lines' room. */
const MOST_GROWTH = 1.5;

/** The title of a band at the bottom of a screen, between two lines on either side. */
export function HeaderStrip({
  title,
  onlyShowText = false,
  height = STRIP_HEIGHT,
  color = 'white',
  fontFamily = 'MontserratSemiBold',
  fontSize = getResponsiveFontSize('medium'),
  lineColors,
}: HeaderStripProps) {
  const { fontScale } = useWindowDimensions();
  const withLines = !onlyShowText && fontScale <= MOST_GROWTH;

  return (
    <View style={[styles.strip, { minHeight: height }]}>
      {withLines &&
        headerLines(windowWidth, fontScale, height, lineColors).map(line => (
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
        color={color}
        fontFamily={fontFamily}
        fontSize={fontSize}
        textAlign="center"
        numberOfLines={2}
        adjustsFontSizeToFit
        minimumFontScale={0.65}
        style={withLines && { maxWidth: windowWidth * titleShare(fontScale) }}
      >
        {title}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { paddingHorizontal: '5%', alignItems: 'center', justifyContent: 'center' },
  line: { position: 'absolute', height: 2, borderRadius: 1 },
});
