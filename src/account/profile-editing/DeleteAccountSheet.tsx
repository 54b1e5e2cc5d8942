import { useMutation, useQueryClient } from '@tanstack/react-query';
import { StyleSheet } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { useAuth } from '@/services/auth';
import { pause } from '@/services/pause';
import { useProcedures } from '@/services/procedures';
import { rentalReports } from '@/services/rental-reports';
import { CloseButton } from '@/shell/components/CloseButton';
import { SlidingSheet } from '@/shell/components/SlidingSheet';
import { SubmitButton } from '@/shell/components/SubmitButton';
import { useSubmit } from '@/shell/components/useSubmit';
import { Row, Text } from '@/theme';
import { brand } from '@/theme/brand';

const SIGN_OUT_AFTER_MS = 2_000;

export function DeleteAccountSheet({ isOpen, onClose }: { isOpen: boolean; onClose: () => void }) {
  const { t, i18n } = useAppTranslation();
  const { logout } = useAuth();
  const procedures = useProcedures();
  const cache = useQueryClient();
  const deleteUser = useMutation(procedures.deleteUser.mutationOptions());

  const { submit: handleDeleteAccount, isSubmitting: isDeleting } = useSubmit(async () => {
    try {
      await deleteUser.mutateAsync({ language: i18n.language });
    } catch (error) {
      // The sheet would cover the error toast that `useSubmit` shows.
      onClose();
      throw error;
    }
    await pause(SIGN_OUT_AFTER_MS);
    await logout();
    void rentalReports.forgetAll().catch(() => {});
    // Cached answers are kept by phone number, and a new account may have the same number.
    cache.clear();
  });

  function hideDeleteSheet() {
    if (!isDeleting) onClose();
  }

  return (
    <SlidingSheet
      isOpen={isOpen}
      onRequestClose={hideDeleteSheet}
      onPressOutside={hideDeleteSheet}
      style={styles.sheet}
    >
      <Row alignItems="center" justifyContent="space-between" minHeight={44}>
        <Text look="heading" color="$color" flexShrink={1}>
          {t('user.deleteMyAccount')}
        </Text>
        {!isDeleting && <CloseButton onPress={hideDeleteSheet} style={styles.close} />}
      </Row>
      <Text look="body" color="$color">
        {t('deleteaccountmodaldescription')}
      </Text>
      <SubmitButton
        backgroundColor={brand.darkRed}
        isBusy={isDeleting}
        busyText={t('user.deleting')}
        onPress={handleDeleteAccount}
      >
        {t('deleteaccount')}
      </SubmitButton>
    </SlidingSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: 16, paddingTop: 16, paddingBottom: 24, paddingHorizontal: 24 },
  close: { marginRight: -10 },
});
