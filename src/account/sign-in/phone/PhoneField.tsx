import { useState } from 'react';
import { Keyboard, Pressable, StyleSheet } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { Icon, Input, Row, Text } from '@/theme';
import { brand } from '@/theme/brand';

import { createCountry, type Country } from './countries';
import { CountryPicker } from './CountryPicker';
import { editPhone } from './editPhone';
import type { PhoneEntry } from './phoneEntry';

type PhoneFieldProps = {
  /** Undefined until the rider has typed something or picked a country. */
  value?: PhoneEntry;
  onChange: (value: PhoneEntry) => void;
  /** Called by the "done" key of the keyboard. */
  onSubmit: () => void;
};

// The given "+1" spares the first render from working out the calling codes of all countries.
const nothingTyped: PhoneEntry = { country: createCountry('US', '+1'), text: '' };

export default function PhoneField({ value = nothingTyped, onChange, onSubmit }: PhoneFieldProps) {
  const { tc } = useAppTranslation();
  const [isPicking, setPicking] = useState(false);
  const { name, flag, callingCode, areaCode } = value.country;
  const shownCode = areaCode ? `${callingCode} ${areaCode}` : callingCode;

  function openPicker() {
    Keyboard.dismiss();
    setPicking(true);
  }

  function pickCountry(country: Country) {
    setPicking(false);
    if (country.cca2 !== value.country.cca2) onChange({ country, text: '' });
  }

  return (
    <Row backgroundColor="white" borderRadius="$5" alignItems="center">
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${name} ${shownCode}`}
        onPress={openPicker}
        style={({ pressed }) => [styles.country, pressed && styles.pressed]}
      >
        {!!flag && (
          <Text fontSize={22} lineHeight={28}>
            {flag}
          </Text>
        )}
        <Text fontWeight={500}>{shownCode}</Text>
        <Icon name="chevron-down" size={16} color="$color11" />
      </Pressable>
      <Input
        flex={1}
        minWidth={0}
        minHeight="$5"
        borderWidth={0}
        paddingLeft={12}
        fontWeight={500}
        accessibilityLabel={tc('auth.signIn.insertPhone')}
        placeholder={tc('auth.signIn.insertPhone')}
        inputMode="tel"
        autoComplete="tel"
        returnKeyType="done"
        value={value.text}
        onChangeText={typed => onChange(editPhone(value, typed))}
        onSubmitEditing={onSubmit}
        style={styles.number}
      />
      <CountryPicker
        isOpen={isPicking}
        selected={value.country}
        onPick={pickCountry}
        onClose={() => setPicking(false)}
      />
    </Row>
  );
}

const styles = StyleSheet.create({
  country: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    gap: 6,
    minHeight: 52,
    paddingLeft: 14,
    paddingRight: 10,
    borderRightWidth: StyleSheet.hairlineWidth,
    borderRightColor: brand.fieldBorder,
  },
  // Browsers would draw their focus ring around the number only, not around the country.
  number: { outlineStyle: 'solid', outlineWidth: 0 },
  pressed: { opacity: 0.6 },
});
