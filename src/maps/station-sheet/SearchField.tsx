import { Pressable, StyleSheet } from 'react-native';

import { Icon, Input, Row } from '@/theme';

import { toSearchText } from './findUnits';

type SearchFieldProps = { text: string; onChange: (text: string) => void };

/** Finds a unit by the number painted on it. */
export function SearchField({ text, onChange }: SearchFieldProps) {
  return (
    <Row marginBottom={8}>
      <Input
        flex={1}
        minWidth={0}
        paddingRight="$4"
        borderWidth={0}
        backgroundColor="#F0F4F5"
        style={styles.input}
        accessibilityLabel="Unit number"
        placeholder="#"
        keyboardType="number-pad"
        returnKeyType="search"
        value={text}
        onChangeText={typed => onChange(toSearchText(typed))}
      />
      {text !== '' && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Clear"
          style={styles.clear}
          onPress={() => onChange('')}
        >
          <Icon name="close-circle" size={20} color="#94A3B8" />
        </Pressable>
      )}
    </Row>
  );
}

const styles = StyleSheet.create({
  input: { outlineColor: '#00B7BE' },
  clear: {
    position: 'absolute',
    right: 0,
    width: 44,
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
