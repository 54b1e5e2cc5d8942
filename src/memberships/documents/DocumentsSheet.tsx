import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { SlidingSheet } from '@/shell/components/SlidingSheet';
import { SubmitButton } from '@/shell/components/SubmitButton';
import ToastHost from '@/shell/ToastHost';

import { Section } from '../helpers/Section';

type DocumentsSheetProps = {
  isOpen: boolean;
  onClose: () => void;
  onSubmit: () => void;
  /** The documents. */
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
      <ScrollView contentContainerStyle={styles.content}>
        <Section title={t('requireddocuments')}>{children}</Section>
        <SubmitButton isBusy={false} onPress={onSubmit}>
          {t('submitdocuments')}
        </SubmitButton>
      </ScrollView>
    </SlidingSheet>
  );
}

const styles = StyleSheet.create({
  content: { gap: 24, paddingHorizontal: 20, paddingBottom: 32 },
});
