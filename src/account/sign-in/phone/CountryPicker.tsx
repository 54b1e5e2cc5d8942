import { useState } from 'react';
import { FlatList, Pressable, StyleSheet } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { CloseButton } from '@/shell/components/CloseButton';
import { SlidingSheet } from '@/shell/components/SlidingSheet';
import { Icon, Input, Row, Text } from '@/theme';
import { brand } from '@/theme/brand';

import { findCountries, type Country } from './countries';

type CountryPickerProps = {
  isOpen: boolean;
  selected: Country;
  onPick: (country: Country) => void;
  onClose: () => void;
};

export function CountryPicker({ isOpen, onClose, ...listProps }: CountryPickerProps) {
  return (
    <SlidingSheet
      isOpen={isOpen}
      onRequestClose={onClose}
      onPressOutside={onClose}
      style={styles.sheet}
    >
      <CountryList {...listProps} onClose={onClose} />
    </SlidingSheet>
  );
}

function CountryList({ selected, onPick, onClose }: Omit<CountryPickerProps, 'isOpen'>) {
  const { t } = useAppTranslation();
  const [searchText, setSearchText] = useState('');

  return (
    <>
      <Row alignItems="center" gap={8} padding={16} paddingRight={8}>
        <Input
          flex={1}
          minWidth={0}
          borderWidth={0}
          backgroundColor={brand.paleGray}
          style={styles.search}
          accessibilityLabel={t('search')}
          placeholder={t('search')}
          autoCorrect={false}
          inputMode="search"
          value={searchText}
          onChangeText={setSearchText}
        />
        <CloseButton onPress={onClose} />
      </Row>
      <FlatList
        data={findCountries(searchText)}
        keyExtractor={country => country.cca2}
        keyboardShouldPersistTaps="handled"
        initialNumToRender={14}
        windowSize={5}
        contentContainerStyle={styles.list}
        renderItem={({ item }) => (
          <CountryRow
            country={item}
            isSelected={item.cca2 === selected.cca2}
            onPress={() => onPick(item)}
          />
        )}
      />
    </>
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
      {isSelected && <Icon name="checkmark" size={20} color={brand.teal} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  sheet: { height: '85%' },
  search: { outlineColor: brand.teal },
  list: { paddingBottom: 16 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    minHeight: 52,
    paddingVertical: 8,
    paddingHorizontal: 20,
  },
  pressed: { backgroundColor: brand.paleGray },
});
