import { Pressable, StyleSheet, View } from 'react-native';

import { Icon, Input, type InputProps } from '@/theme';
import { brand } from '@/theme/brand';

type ClearableInputProps = InputProps & { value: string; onChangeText: (text: string) => void };

export function ClearableInput(props: ClearableInputProps) {
  const { value, onChangeText, editable } = props;
  return (
    <View>
      <Input paddingRight="$4" borderWidth={0} style={styles.field} {...props} />
      {value !== '' && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Clear"
          disabled={editable === false}
          onPress={() => onChangeText('')}
          style={styles.clear}
        >
          <Icon name="close-circle" color={brand.secondaryIcon} size={20} />
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { outlineColor: brand.teal },
  clear: {
    position: 'absolute',
    right: 0,
    width: 44,
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
