import { Pressable, StyleSheet } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { useSingleTap } from '@/shell/components/useSingleTap';
import { Column, Icon, Row, Text } from '@/theme';
import { brand } from '@/theme/brand';
import { getResponsiveFontSize } from '@/theme/textScaling';

import type { RequestedDocument } from './useMembershipDocuments';

type DocumentItemProps = {
  document: RequestedDocument;
  onPick: () => void;
  onRemove: () => void;
  isDisabled: boolean;
};

/** A document that a membership asks for, with its file or a button to pick one. */
export function DocumentItem({ document, onPick, onRemove, isDisabled }: DocumentItemProps) {
  const { t } = useAppTranslation();
  // A second tap would fail, because phones open only one file picker at a time.
  const handlePick = useSingleTap(onPick);
  const { name, description, required, fileName } = document;
  const smallFontSize = getResponsiveFontSize('small');

  return (
    <Row style={styles.item}>
      <Column flex={1} gap={2}>
        <Text look="label">{name}</Text>
        {!!description && <Text look="note">{description}</Text>}
        {!!required && (
          <Text look="note" color={brand.darkRed}>
            * {t('required')}
          </Text>
        )}
      </Column>
      {fileName === undefined ? (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`${t('upload')} ${name}`}
          disabled={isDisabled}
          onPress={handlePick}
          style={({ pressed }) => [styles.upload, pressed && { opacity: 0.6 }]}
        >
          <Icon name="cloud-upload-outline" color={brand.teal} size={20} />
          <Text color={brand.text} fontWeight={600} fontSize={smallFontSize}>
            {t('upload')}
          </Text>
        </Pressable>
      ) : (
        <Row alignItems="center">
          <Text look="note" numberOfLines={1} maxWidth={96}>
            {fileName}
          </Text>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={`${t('delete')} ${fileName}`}
            disabled={isDisabled}
            onPress={onRemove}
            style={({ pressed }) => [styles.remove, pressed && { opacity: 0.6 }]}
          >
            <Icon name="close-circle" color={brand.darkRed} />
          </Pressable>
          <Icon name="checkmark-circle" color={brand.teal} />
        </Row>
      )}
    </Row>
  );
}

const styles = StyleSheet.create({
  item: {
    alignItems: 'center',
    gap: 12,
    minHeight: 68,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: brand.paleGray,
  },
  upload: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 44,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: brand.teal,
    borderRadius: 10,
    backgroundColor: 'white',
  },
  remove: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
