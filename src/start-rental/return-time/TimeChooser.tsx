import { Pressable, StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { announce, liveRegion } from '@/shell/platform/announce';
import { Icon, Row, Text } from '@/theme';
import { brand } from '@/theme/brand';

import { hourOfDay } from './returnTime';

/** A whole hour, 0 to 23. */
export type ChosenTime = { hour: number };

type TimeChooserProps = {
  time: ChosenTime | undefined;
  /** The hour on the open clock, 1 to 12. Undefined while the clock is closed. */
  clockHour: number | undefined;
  onClockHourChange: (hour: number | undefined) => void;
  onChoose: (time: ChosenTime) => void;
  style: StyleProp<TextStyle>;
};

/** A field that opens a 12-hour clock. The rider sets an hour there, and confirms it with AM or PM. */
export function TimeChooser({
  time,
  clockHour,
  onClockHourChange,
  onChoose,
  style,
}: TimeChooserProps) {
  const selectedPeriod = time && time.hour < 12 ? 'AM' : 'PM';
  const openClock = () => onClockHourChange(clockHour ?? (time ? toClockHour(time) : 12));

  function turnClock(hour: number) {
    onClockHourChange(hour);
    announce(String(hour));
  }

  function choose(hour: number) {
    onChoose({ hour });
    onClockHourChange(undefined);
  }

  return (
    <View style={styles.frame}>
      <Pressable
        accessibilityRole="button"
        aria-expanded={!!clockHour}
        onPress={openClock}
        style={styles.frame}
      >
        <Text style={[style, time && styles.chosen]}>
          {time ? `${toClockHour(time)} ${selectedPeriod}` : 'Pick Return Time'}
        </Text>
      </Pressable>

      {clockHour && (
        <Row style={styles.chooser}>
          <View>
            <Arrow
              name="chevron-up"
              label="Later"
              onPress={() => turnClock((clockHour % 12) + 1)}
            />
            <Text {...liveRegion} style={styles.hour}>
              {clockHour}
            </Text>
            <Arrow
              name="chevron-down"
              label="Earlier"
              onPress={() => turnClock(clockHour === 1 ? 12 : clockHour - 1)}
            />
          </View>
          <View accessibilityRole="radiogroup" style={styles.periods}>
            {(['AM', 'PM'] as const).map(period => (
              <Pressable
                key={period}
                accessibilityRole="radio"
                aria-checked={period === selectedPeriod}
                onPress={() => choose(hourOfDay(clockHour, period))}
                style={[styles.period, period === selectedPeriod && styles.current]}
              >
                <Text color={period === selectedPeriod ? 'white' : brand.darkTeal} fontWeight={600}>
                  {period}
                </Text>
              </Pressable>
            ))}
          </View>
        </Row>
      )}
    </View>
  );
}

const toClockHour = ({ hour }: ChosenTime) => hour % 12 || 12;

type ArrowProps = { name: 'chevron-up' | 'chevron-down'; label: string; onPress: () => void };

function Arrow({ name, label, onPress }: ArrowProps) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={onPress}
      style={styles.arrow}
    >
      <Icon name={name} color={brand.teal} size={26} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  chosen: { borderColor: brand.teal, color: brand.text },
  chooser: {
    position: 'absolute',
    top: 50,
    right: 0,
    gap: 16,
    alignItems: 'center',
    padding: 12,
    borderRadius: 16,
    backgroundColor: 'white',
    boxShadow: '0 6px 24px rgba(24, 47, 89, 0.3)',
  },
  arrow: { width: 56, height: 44, alignItems: 'center', justifyContent: 'center' },
  hour: { fontSize: 28, lineHeight: 36, fontFamily: 'MontserratBold', textAlign: 'center' },
  periods: { gap: 8 },
  period: {
    width: 64,
    height: 48,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: brand.paleTeal,
  },
  current: { backgroundColor: brand.teal },
});
