import { useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { Analytics } from '@/services/analytics';
import { Column, Icon, Row, Text, type Color } from '@/theme';
import { brand } from '@/theme/brand';

import { elapsedSince } from './elapsed';

type RentalTimerProps = {
  /** An ISO 8601 text, or a date. */
  startTime: string | Date;
  style?: StyleProp<ViewStyle>;
  showLabels?: boolean;
  iconColor?: Color;
};

/** Shows for how long the rental has run. It renders every second, so nothing else belongs in here. */
export function RentalTimer({
  startTime,
  style,
  showLabels = false,
  iconColor = brand.text,
}: RentalTimerProps) {
  const start = new Date(startTime).getTime();
  const [now, setNow] = useState(Date.now);

  useEffect(() => {
    if (Number.isNaN(start)) {
      void Analytics.track('Rental Timer Invalid Time', { timestamp: new Date().toISOString() });
      return;
    }
    const tick = setInterval(() => setNow(Date.now()), 1_000);
    return () => clearInterval(tick);
  }, [start]);

  const { days, hours, minutes, seconds } = elapsedSince(Number.isNaN(start) ? now : start, now);
  const daysText = days > 0 ? `${days}d ` : '';
  const timeParts = [
    { label: 'days', value: days },
    { label: 'hours', value: hours },
    { label: 'min', value: minutes },
    { label: 'sec', value: seconds },
  ];

  return (
    <Row alignItems="center" gap={8} style={style}>
      <Icon name="time-outline" size={16} color={iconColor} />
      {showLabels ? (
        timeParts
          .filter(({ value }) => value !== 0)
          .map(({ label, value }) => (
            <Column key={label} alignItems="center">
              <Text {...digitProps}>{value}</Text>
              <Text fontSize={10} lineHeight={14} color={brand.text}>
                {label}
              </Text>
            </Column>
          ))
      ) : (
        <Text {...digitProps}>{`${daysText}${hours}:${minutes}:${seconds}`}</Text>
      )}
    </Row>
  );
}

const digitProps = { fontWeight: 700, fontSize: 22, lineHeight: 28, color: brand.text } as const;
