import { Pressable, StyleSheet } from 'react-native';

import { Icon } from '@/theme';
import { brand } from '@/theme/brand';

type TorchSwitchProps = { isOn: boolean; onChange: (isOn: boolean) => void };

export function TorchSwitch({ isOn, onChange }: TorchSwitchProps) {
  return (
    <Pressable
      accessibilityRole="switch"
      accessibilityLabel="Torch"
      aria-checked={isOn}
      onPress={() => onChange(!isOn)}
      style={styles.button}
    >
      <Icon name="flashlight" size={24} color={isOn ? brand.gold : 'white'} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    width: 48,
    height: 48,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
});
