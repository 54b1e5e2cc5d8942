import { useState } from 'react';
import { FlatList, Modal, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAppTranslation } from '@/localisation';
import { CloseButton } from '@/shell/components/CloseButton';
import { Icon, Input, Row, Text } from '@/theme';

import { findCountries, type Country } from './countries';

type CountryPickerProps = {
  isOpen: boolean;
  selected: Country;
  onPick: (country: Country) => void;
  onClose: () => void;
};

export function CountryPicker({ isOpen, onClose, ...list }: CountryPickerProps) {
  return (
    <Modal
      visible={isOpen}
      transparent
      animationType="slide"
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={onClose}
    >
      <Pressable aria-hidden style={styles.around} onPress={onClose} />
      <CountryList {...list} onClose={onClose} />
    </Modal>
  );
}

function CountryList({ selected, onPick, onClose }: Omit<CountryPickerProps, 'isOpen'>) {
  const { t } = useAppTranslation();
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const [typed, setTyped] = useState('');

  return (
    <View style={[styles.sheet, { height: height * 0.85 }]}>
      <Row alignItems="center" gap={8} padding={16} paddingRight={8}>
        <Input
          flex={1}
          minWidth={0}
          borderWidth={0}
          backgroundColor="#F0F4F5"
          style={styles.search}
          accessibilityLabel={t('search')}
          placeholder={t('search')}
          autoCorrect={false}
          inputMode="search"
          value={typed}
          onChangeText={setTyped}
        />
        <CloseButton onPress={onClose} />
      </Row>
      <FlatList
        data={findCountries(typed)}
        keyExtractor={country => country.cca2}
        keyboardShouldPersistTaps="handled"
        initialNumToRender={14}
        windowSize={5}
        contentContainerStyle={{ paddingBottom: bottom + 16 }}
        renderItem={({ item }) => (
          <CountryRow
            country={item}
            isSelected={item.cca2 === selected.cca2}
            onPress={() => onPick(item)}
          />
        )}
      />
    </View>
  );
}

function CountryRow({
  country: { name, flag, callingCode },
  isSelected,
  onPress,
}: {
  country: Country;
  isSelected: boolean;
  onPress: () => void;
}) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${name} ${callingCode}`}
      aria-selected={isSelected}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      {!!flag && (
        <Text fontSize={24} lineHeight={30}>
          {flag}
        </Text>
      )}
      <Text flex={1} fontWeight={isSelected ? 600 : 400}>
        {name}
      </Text>
      <Text color="$color11">{callingCode}</Text>
      {isSelected && <Icon name="checkmark" size={20} color="#00B7BE" />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  around: { flex: 1 },
  sheet: {
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: 'white',
    boxShadow: '0 -4px 24px rgba(0, 0, 0, 0.3)',
    overflow: 'hidden',
  },
  search: { outlineColor: '#00B7BE' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    minHeight: 52,
    paddingVertical: 8,
    paddingHorizontal: 20,
  },
  pressed: { backgroundColor: '#F0F4F5' },
});
