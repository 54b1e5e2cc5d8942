import { StyleSheet, View } from 'react-native';

import { Text } from '@/theme';
import { brand } from '@/theme/brand';

type BottomHeaderNoButtonProps = {
  headerText?: string;
  headerHeight?: number;
  backgroundColor?: string;
  headerTextColor?: string;
  lineColor1?: string;
  lineColor2?: string;
  headerFontSize?: number;
};

/** A title band with two pairs of lines beside the title. */
export function BottomHeaderNoButton({
  headerText = 'Rental Details',
  headerHeight = 50,
  backgroundColor = brand.navy,
  headerTextColor = '#FFFFFF',
  lineColor1 = '#F57E75',
  lineColor2 = brand.teal,
  headerFontSize = 18,
}: BottomHeaderNoButtonProps) {
  const upper = { top: 0.4 * headerHeight, backgroundColor: lineColor1 };
  const lower = { top: 0.6 * headerHeight, backgroundColor: lineColor2 };
  return (
    <View style={[styles.box, { backgroundColor }]}>
      <View style={[styles.band, { height: headerHeight }]}>
        <View style={[styles.line, upper, { left: '5%', width: '20%' }]} />
        <View style={[styles.line, upper, { left: '75%', width: '20%' }]} />
        <View style={[styles.line, lower, { left: 0, width: '18.75%' }]} />
        <View style={[styles.line, lower, { left: '82.5%', width: '17.5%' }]} />
        <Text
          accessibilityRole="header"
          fontWeight={700}
          style={{ color: headerTextColor, fontSize: headerFontSize }}
        >
          {headerText}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: '100%', height: '15%', overflow: 'hidden' },
  band: { alignItems: 'center', justifyContent: 'center' },
  line: { position: 'absolute', height: 2, marginTop: -1, borderRadius: 1 },
});
