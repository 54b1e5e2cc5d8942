import { useImperativeHandle, useRef, type ReactNode, type Ref } from 'react';
import { ScrollView, StyleSheet, type TextInput } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAppTranslation } from '@/localisation';
import { AboveKeyboard } from '@/shell/components/AboveKeyboard';
import { Column, Icon, Input, Text } from '@/theme';
import { brand } from '@/theme/brand';
import { getResponsiveFontSize } from '@/theme/textScaling';

import { detailNames, problemIn, type DetailName, type RiderDetails } from './riderDetails';

export type DetailsFormHandle = { focus(name: DetailName): void };

type DetailsFormProps = {
  ref?: Ref<DetailsFormHandle>;
  fields: Record<DetailName, { label: string; placeholder: string }>;
  values: RiderDetails;
  /** The fields that are marked when they are wrong. */
  checked: readonly DetailName[];
  /** Those of them that also tell what is wrong. */
  explained?: readonly DetailName[];
  onEdit: (name: DetailName, text: string) => void;
  isLocked?: boolean;
  /** What follows the fields. */
  children: ReactNode;
};

const inputs = {
  firstName: { autoComplete: 'given-name' },
  lastName: { autoComplete: 'family-name' },
  email: { autoComplete: 'email', inputMode: 'email', autoCapitalize: 'none' },
} as const;

/** A page on which riders tell who they are. */
export function DetailsForm({
  ref,
  fields,
  values,
  checked,
  explained = detailNames,
  onEdit,
  isLocked,
  children,
}: DetailsFormProps) {
  const { t } = useAppTranslation();
  const { top } = useSafeAreaInsets();
  const drawn = useRef<(TextInput | null)[]>([]);
  useImperativeHandle(ref, () => ({
    focus: name => drawn.current[detailNames.indexOf(name)]?.focus(),
  }));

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
          const problem = checked.includes(name) ? problemIn(name, values[name]) : undefined;
          const isLast = index === detailNames.length - 1;
          return (
            <Column key={name} gap={6}>
              <Text fontWeight={500} fontSize={getResponsiveFontSize('label')}>
                {label}
              </Text>
              <Input
                {...inputs[name]}
                {...(problem && { 'aria-invalid': true, accessibilityHint: t(problem) })}
                ref={input => void (drawn.current[index] = input)}
                accessibilityLabel={label}
                placeholder={placeholder}
                autoCorrect={false}
                readOnly={isLocked}
                returnKeyType={isLast ? 'done' : 'next'}
                submitBehavior={isLast ? 'blurAndSubmit' : 'submit'}
                onSubmitEditing={() => drawn.current[index + 1]?.focus()}
                minHeight="$4.5"
                style={{ outlineColor: problem ? brand.darkRed : brand.teal }}
                borderColor={problem ? brand.darkRed : brand.fieldLine}
                value={values[name]}
                onChangeText={text => onEdit(name, text)}
              />
              {problem && explained.includes(name) && (
                <Text look="note" role="alert" color={brand.darkRed} numberOfLines={2}>
                  {t(problem)}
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
    backgroundColor: brand.fieldLine,
  },
});
