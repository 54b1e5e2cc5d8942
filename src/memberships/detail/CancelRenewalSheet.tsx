import { StyleSheet, useWindowDimensions } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { CloseButton } from '@/shell/components/CloseButton';
import { SlidingSheet } from '@/shell/components/SlidingSheet';
import { SubmitButton } from '@/shell/components/SubmitButton';
import ToastHost from '@/shell/ToastHost';
import { Column, Row, Text } from '@/theme';
import { brand } from '@/theme/brand';

type CancelRenewalSheetProps = {
  isOpen: boolean;
  isBusy: boolean;
  onClose: () => void;
  onConfirm: () => void;
};

export function CancelRenewalSheet({
  isOpen,
  isBusy,
  onClose,
  onConfirm,
}: CancelRenewalSheetProps) {
  const { t } = useAppTranslation();
  const { height } = useWindowDimensions();
  return (
    <SlidingSheet
      isOpen={isOpen}
      onRequestClose={onClose}
      onPressOutside={onClose}
      onDragDown={onClose}
      inFront={<ToastHost />}
      style={[styles.sheet, { minHeight: height * 0.35 }]}
    >
      <Row alignItems="center" justifyContent="space-between" gap={12}>
        <Text look="heading" accessibilityRole="header" flexShrink={1}>
          {t('cancelAutoRenewal')}
        </Text>
        <CloseButton onPress={onClose} style={styles.close} />
      </Row>
      <Text look="body" lineHeight={22}>
        {`${t('turnOffAutoRenew')}\n${t('keepAccessUntilExpires')}`}
      </Text>
      <Column flex={1} />
      <SubmitButton backgroundColor={brand.darkRed} isBusy={isBusy} onPress={onConfirm}>
        {t('confirm')}
      </SubmitButton>
    </SlidingSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: 12, paddingBottom: 24, paddingHorizontal: 24 },
  close: { marginRight: -10 },
});
