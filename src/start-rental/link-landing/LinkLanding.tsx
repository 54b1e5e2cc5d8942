import { useRootNavigationState } from 'expo-router';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { Analytics } from '@/services/analytics';
import { replaceRoute, useAuth } from '@/services/auth';
import { goHome } from '@/shell/goHome';
import { Spinner } from '@/theme';
import { brand } from '@/theme/brand';

/** Opened by a unit's link: passes its code to the scan tab, or sends a signed-out rider to sign-up. */
export function LinkLanding({ qrCode }: { qrCode: string }) {
  const { user, loading } = useAuth();
  const navigation = useRootNavigationState();
  const isReady = !loading && !!navigation?.key;

  useEffect(() => {
    if (!isReady) return;
    if (!user.userToken) {
      replaceRoute('/(auth)/sign-up');
      return;
    }
    void Analytics.identify(user.phone);
    goHome('/scan', { qr_code: qrCode });
  }, [isReady, user, qrCode]);

  return (
    <View style={styles.page}>
      <Spinner size="large" color={brand.navy} accessibilityLabel="Loading" />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
