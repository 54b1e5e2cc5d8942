import { StyleSheet, Text, View } from 'react-native';

import { isNumber } from '@/maps/isNumber';

type IconBadgeProps = { badge: { count?: number | null }; type?: 'station' | 'unit' };

/** The number of units at a pin; nothing if it is unknown. */
export function IconBadge({ badge: { count }, type = 'station' }: IconBadgeProps) {
  if (!isNumber(count)) return null;
  return (
    <View style={[styles.badge, styles.count, type === 'unit' && { right: 10 }]}>
      <Text allowFontScaling={false} style={styles.text}>
        {count}
      </Text>
    </View>
  );
}

export function BatteryBadge({ batteryPercent }: { batteryPercent: number }) {
  const backgroundColor = batteryColor(batteryPercent);
  return (
    <View style={[styles.badge, styles.battery, { backgroundColor }]}>
      <Text allowFontScaling={false} style={styles.text}>
        {Math.round(batteryPercent)}
      </Text>
      <View style={[styles.batteryTip, { backgroundColor }]} />
    </View>
  );
}

function batteryColor(percent: number) {
  if (percent >= 60) return '#059669';
  return percent >= 25 ? '#d97706' : '#dc2626';
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    right: 2,
    minWidth: 20,
    alignItems: 'center',
    justifyContent: 'center',
  },
  count: {
    top: 1,
    height: 20,
    paddingHorizontal: 4,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: 'white',
    backgroundColor: '#E0457B',
  },
  battery: { top: 0, height: 14, paddingHorizontal: 3, borderRadius: 3 },
  batteryTip: {
    position: 'absolute',
    right: -2,
    width: 2,
    height: 6,
    borderTopRightRadius: 1,
    borderBottomRightRadius: 1,
  },
  text: { color: 'white', fontFamily: 'MontserratBold', fontSize: 10, lineHeight: 12 },
});
