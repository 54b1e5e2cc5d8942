import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { CloseButton } from '@/shell/components/CloseButton';
import { SlidingSheet } from '@/shell/components/SlidingSheet';
import { SubmitButton } from '@/shell/components/SubmitButton';
import ToastHost from '@/shell/ToastHost';
import { Column, Row, Text } from '@/theme';

type DocumentsSheetProps = {
  isOpen: boolean;
  onClose: () => void;
  onSubmit: () => void;
  /** A `DocumentItem` for each document. */
  children: ReactNode;
};

/** Asks for the documents that are still missing when a rider wants to join. */
export function DocumentsSheet({ isOpen, onClose, onSubmit, children }: DocumentsSheetProps) {
  const { t } = useAppTranslation();
  const { height } = useWindowDimensions();

  return (
    <SlidingSheet
      isOpen={isOpen}
      onRequestClose={onClose}
      onPressOutside={onClose}
      onDragDown={onClose}
      inFront={<ToastHost />}
      style={{ height: 0.8 * height }}
    >
      <Row alignItems="center" justifyContent="space-between" gap={12} style={styles.head}>
        <Text look="heading" accessibilityRole="header" flexShrink={1}>
          {t('requireddocuments')}
        </Text>
        <CloseButton onPress={onClose} />
      </Row>
      <ScrollView contentContainerStyle={styles.content}>
        <Column gap={16}>{children}</Column>
        <SubmitButton isBusy={false} onPress={onSubmit}>
          {t('submitdocuments')}
        </SubmitButton>
      </ScrollView>
    </SlidingSheet>
  );
}

const styles = StyleSheet.create({
  head: { paddingLeft: 20, paddingRight: 10, paddingBottom: 4 },
  content: { gap: 24, paddingHorizontal: 20, paddingBottom: 20 },
});
