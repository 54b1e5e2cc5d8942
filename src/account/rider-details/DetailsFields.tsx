import { useRef } from 'react';
import { StyleSheet, type TextInput } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { getResponsiveFontSize } from '@/services/textScaling';
import { Column, Input, Text } from '@/theme';

import { detailNames, problemIn, type DetailName, type RiderDetails } from './riderDetails';

type Field = { label: string; placeholder: string };

type DetailsFieldsProps = {
  fields: Record<DetailName, Field>;
  values: RiderDetails;
  /** The fields that are marked when they are wrong. */
  checked: readonly DetailName[];
  /** Those of them that also tell what is wrong. */
  explained?: readonly DetailName[];
  onEdit: (name: DetailName, text: string) => void;
  isLocked?: boolean;
};

const inputs = {
  firstName: { autoComplete: 'given-name' },
  lastName: { autoComplete: 'family-name' },
  email: { autoComplete: 'email', inputMode: 'email', autoCapitalize: 'none' },
} as const;

export function DetailsFields({
  fields,
  values,
  checked,
  explained = detailNames,
  onEdit,
  isLocked,
}: DetailsFieldsProps) {
  const { t } = useAppTranslation();
  const drawn = useRef<(TextInput | null)[]>([]);

  return detailNames.map((name, index) => {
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
          ref={input => void (drawn.current[index] = input)}
          accessibilityLabel={label}
          placeholder={placeholder}
          autoCorrect={false}
          readOnly={isLocked}
          returnKeyType={isLast ? 'done' : 'next'}
          submitBehavior={isLast ? 'blurAndSubmit' : 'submit'}
          onSubmitEditing={() => drawn.current[index + 1]?.focus()}
          minHeight="$4.5"
          style={styles.field}
          borderColor={problem ? '#D92D20' : '#C7CDD3'}
          value={values[name]}
          onChangeText={text => onEdit(name, text)}
        />
        {problem && explained.includes(name) && (
          <Text
            role="alert"
            color="#D92D20"
            fontSize={getResponsiveFontSize('small')}
            numberOfLines={2}
          >
            {t(problem)}
          </Text>
        )}
      </Column>
    );
  });
}

const styles = StyleSheet.create({ field: { outlineColor: '#00B7BE' } });
