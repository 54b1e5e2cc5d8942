import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Animated, StyleSheet, View } from 'react-native';

import type { HardwareUnit } from '@/services/records';
import { Button, Icon, Row, Text, useLoop } from '@/theme';
import { brand } from '@/theme/brand';

import { getHardwareIconProps, mayHaveBattery } from './hardwareLook';

type HardwareRowProps = { hardware: HardwareUnit; onRent: (hardware: HardwareUnit) => void };

export function HardwareRow({ hardware, onRent }: HardwareRowProps) {
  const { number, hardware_product, hardware_type, cached_battery_percent: percent } = hardware;
  const typeName = hardware_product?.name || hardware_type?.name;
  const name = hardware_product?.name || 'Unit';
  const label = number == null ? name : `${name} #${number}`;

  return (
    <Row gap={12} alignItems="center" paddingVertical={8}>
      <HardwareIcon typeName={typeName} />
      {/* Wraps instead of being cut off: riders find the unit by the number at the end. */}
      <Text flex={1} fontSize={15} fontWeight={600} color={brand.navy}>
        {label}
      </Text>
      {percent != null && mayHaveBattery(typeName) && <BatteryIndicator percent={percent} />}
      <Button
        aria-label={`Select ${label}`}
        fontSize={13}
        minHeight={36}
        paddingHorizontal={12}
        hitSlop={6}
        onPress={() => onRent(hardware)}
      >
        Select
      </Button>
    </Row>
  );
}

export function HardwareIcon({ typeName }: { typeName: string | null | undefined }) {
  const { iconName, bg } = getHardwareIconProps(typeName);
  return (
    <View aria-hidden style={[styles.tile, { backgroundColor: bg }]}>
      <MaterialIcons name={iconName} size={20} color="white" />
    </View>
  );
}

export function BatteryIndicator({ percent }: { percent: number }) {
  const { icon, color } = batteryLook(percent);
  return (
    <Row alignItems="center" justifyContent="flex-end" gap={2}>
      <Icon name={icon} size={16} color={color} />
      <Text fontSize={11} fontWeight={600} color={color}>
        {percent}%
      </Text>
    </Row>
  );
}

function batteryLook(percent: number) {
  if (percent >= 60) return { icon: 'battery-full', color: '#22C55E' } as const;
  if (percent >= 30) return { icon: 'battery-half', color: '#F59E0B' } as const;
  return { icon: 'battery-dead', color: '#EF4444' } as const;
}

/** A placeholder for a `HardwareRow` that is still loading. */
export function SkeletonRow() {
  const opacity = useLoop(1_400).interpolate({
    inputRange: [0, 0.5, 1],
    outputRange: [0.4, 1, 0.4],
  });
  return (
    <Animated.View style={[styles.skeleton, { opacity }]}>
      <View style={[styles.block, { width: 40, height: 40, borderRadius: 20 }]} />
      <View style={{ flex: 1, gap: 8 }}>
        <View style={[styles.block, { width: '60%', height: 12 }]} />
        <View style={[styles.block, { width: '40%', height: 10 }]} />
      </View>
      <View style={[styles.block, { width: 54, height: 34, borderRadius: 9 }]} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  tile: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
  },
  skeleton: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8 },
  block: { borderRadius: 4, backgroundColor: '#E2E8F0' },
});
