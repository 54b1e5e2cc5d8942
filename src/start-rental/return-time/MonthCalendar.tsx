import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Icon, Row, Text } from '@/theme';
import { brand } from '@/theme/brand';

import {
  startOfMonth,
  type ChosenDays,
  gregorianLocale,
  startOfDay,
  weekdays,
  weeksAround,
} from './calendar';

type CalendarProps = {
  /** 0 shows the current month, 1 the next one. */
  monthsAhead: number;
  onTurnMonth: (monthsAhead: number) => void;
  chosenDays: ChosenDays;
  onPressDay: (day: Date) => void;
};

/** A month of days to choose from. Past days cannot be pressed. */
export function MonthCalendar({ monthsAhead, onTurnMonth, chosenDays, onPressDay }: CalendarProps) {
  const [today] = useState(() => startOfDay(new Date()));
  const month = startOfMonth(today, monthsAhead);

  return (
    <View>
      <Row alignItems="center" justifyContent="space-between">
        <Arrow
          name="chevron-back"
          label="Previous month"
          disabled={monthsAhead === 0}
          onPress={() => onTurnMonth(monthsAhead - 1)}
        />
        <Text accessibilityRole="header" color={brand.navy} fontWeight={600}>
          {`${month.toLocaleDateString(gregorianLocale, { month: 'short' })} ${month.getFullYear()}`}
        </Text>
        <Arrow
          name="chevron-forward"
          label="Next month"
          onPress={() => onTurnMonth(monthsAhead + 1)}
        />
      </Row>
      <Row>
        {weekdays.map(weekday => (
          <Text key={weekday} style={styles.weekday}>
            {weekday}
          </Text>
        ))}
      </Row>
      {weeksAround(month).map(week => (
        <Row key={week[0]?.getTime()}>
          {week.map(day => (
            <Day
              key={day.getTime()}
              day={day}
              isInOtherMonth={day.getMonth() !== month.getMonth()}
              isPast={day < today}
              isToday={day.getTime() === today.getTime()}
              mark={markOf(day, chosenDays)}
              onPress={() => onPressDay(day)}
            />
          ))}
        </Row>
      ))}
    </View>
  );
}

type Mark = 'chosen' | 'between' | undefined;

function markOf(day: Date, chosenDays: ChosenDays): Mark {
  if (chosenDays.some(chosen => chosen.getTime() === day.getTime())) return 'chosen';
  const [first, last] = chosenDays;
  return first && last && day > first && day < last ? 'between' : undefined;
}

type DayProps = {
  day: Date;
  isInOtherMonth: boolean;
  isPast: boolean;
  isToday: boolean;
  mark: Mark;
  onPress: () => void;
};

function Day({ day, isInOtherMonth, isPast, isToday, mark, onPress }: DayProps) {
  const isDisabled = isInOtherMonth || isPast;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={day.toLocaleDateString(gregorianLocale, {
        month: 'long',
        day: 'numeric',
      })}
      aria-selected={mark === 'chosen'}
      disabled={isDisabled}
      onPress={onPress}
      style={[styles.day, mark === 'between' && styles.between]}
    >
      <View style={[styles.circle, mark === 'chosen' && styles.chosen]}>
        <Text
          color={mark === 'chosen' ? 'white' : brand.text}
          fontWeight={isToday ? 700 : 400}
          fontSize={14}
          opacity={isDisabled ? 0.35 : 1}
          textDecorationLine={isPast ? 'line-through' : 'none'}
        >
          {day.getDate()}
        </Text>
      </View>
    </Pressable>
  );
}

type ArrowProps = {
  name: 'chevron-back' | 'chevron-forward';
  label: string;
  disabled?: boolean;
  onPress: () => void;
};

function Arrow({ name, label, disabled, onPress }: ArrowProps) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      disabled={disabled}
      onPress={onPress}
      style={[styles.arrow, disabled && { opacity: 0.3 }]}
    >
      <Icon name={name} color={brand.teal} size={22} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  arrow: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  weekday: {
    flex: 1,
    textAlign: 'center',
    fontSize: 11,
    color: brand.secondaryText,
    marginBottom: 4,
  },
  day: { flex: 1, height: 38, alignItems: 'center', justifyContent: 'center' },
  circle: {
    width: 34,
    height: 34,
    borderRadius: 17,
    alignItems: 'center',
    justifyContent: 'center',
  },
  chosen: { backgroundColor: brand.teal },
  between: { backgroundColor: brand.paleTeal },
});
