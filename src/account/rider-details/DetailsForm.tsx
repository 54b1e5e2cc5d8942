import { useImperativeHandle, useRef, type ReactNode, type Ref } from 'react';
import { ScrollView, StyleSheet, type TextInput } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAppTranslation } from '@/localisation';
import { AboveKeyboard } from '@/shell/components/AboveKeyboard';
import { Column, Icon, Input, Text } from '@/theme';
import { brand } from '@/theme/brand';
import { getResponsiveFontSize } from '@/theme/textScaling';

import { detailNames, getDetailError, type DetailName, type RiderDetails } from './riderDetails';

export type DetailsFormHandle = { focus(name: DetailName): void };

type DetailsFormProps = {
  ref?: Ref<DetailsFormHandle>;
  fields: Record<DetailName, { label: string; placeholder: string }>;
  values: RiderDetails;
  /** Fields that get a red border while their value is invalid. */
  validatedFields: readonly DetailName[];
  /** Validated fields that also show their error text: all of them by default. */
  fieldsWithErrorText?: readonly DetailName[];
  onEdit: (name: DetailName, text: string) => void;
  isReadOnly?: boolean;
  /** Stands below the fields. */
  children: ReactNode;
};

const inputProps = {
  firstName: { autoComplete: 'given-name' },
  lastName: { autoComplete: 'family-name' },
  email: { autoComplete: 'email', inputMode: 'email', autoCapitalize: 'none' },
} as const;

/** A page with fields for a rider's first name, last name and e-mail address. */
export function DetailsForm({
  ref,
  fields,
  values,
  validatedFields,
  fieldsWithErrorText = detailNames,
  onEdit,
  isReadOnly,
  children,
}: DetailsFormProps) {
  const { t } = useAppTranslation();
  const { top } = useSafeAreaInsets();
  const inputs = useRef<Partial<Record<DetailName, TextInput | null>>>({});
  const focus = (name: DetailName) => inputs.current[name]?.focus();
  useImperativeHandle(ref, () => ({ focus }));

  return (
    <AboveKeyboard>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        style={styles.page}
        contentContainerStyle={[styles.content, { paddingTop: Math.max(top, 10) + 56 }]}
      >
        <Column style={styles.picture} aria-hidden>
          <Icon name="person-outline" size={64} color="white" />
        </Column>
        {detailNames.map((name, index) => {
          const { label, placeholder } = fields[name];
          const errorKey = validatedFields.includes(name)
            ? getDetailError(name, values[name])
            : undefined;
          const nextName = detailNames[index + 1];
          const errorColor = errorKey && brand.darkRed;
          return (
            <Column key={name} gap={6}>
              <Text fontWeight={500} fontSize={getResponsiveFontSize('label')}>
                {label}
              </Text>
              <Input
                {...inputProps[name]}
                aria-invalid={!!errorKey || undefined}
                accessibilityHint={errorKey && t(errorKey)}
                ref={input => void (inputs.current[name] = input)}
                accessibilityLabel={label}
                placeholder={placeholder}
                autoCorrect={false}
                readOnly={isReadOnly}
                returnKeyType={nextName ? 'next' : 'done'}
                submitBehavior={nextName ? 'submit' : 'blurAndSubmit'}
                onSubmitEditing={() => nextName && focus(nextName)}
                minHeight="$4.5"
                style={{ outlineColor: errorColor ?? brand.teal }}
                borderColor={errorColor ?? brand.fieldBorder}
                value={values[name]}
                onChangeText={text => onEdit(name, text)}
              />
              {errorKey && fieldsWithErrorText.includes(name) && (
                <Text look="note" role="alert" color={brand.darkRed} numberOfLines={2}>
                  {t(errorKey)}
                </Text>
              )}
            </Column>
          );
        })}
        {children}
      </ScrollView>
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: 'white' },
  content: {
    flexGrow: 1,
    alignSelf: 'center',
    gap: 20,
    width: '100%',
    maxWidth: 480,
    paddingBottom: 32,
    paddingHorizontal: 24,
  },
  picture: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: 130,
    height: 130,
    borderRadius: 65,
    backgroundColor: brand.fieldBorder,
  },
});
