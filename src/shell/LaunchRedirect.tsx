import { Redirect } from 'expo-router';
import { useEffect } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Analytics } from '@/services/analytics';
import { useAuth } from '@/services/auth';
import { brand } from '@/theme/brand';

/** The route "/": leads to the dashboard or to sign-up, once the stored sign-in has been read. */
export function LaunchRedirect() {
  const { user, loading } = useAuth();

  useEffect(() => {
    if (user.userToken) void Analytics.identify(user.phone);
  }, [user]);

  return (
    <View style={styles.page}>
      <ActivityIndicator size="large" color={brand.navy} />
      {!loading && <Redirect href={user.userToken ? '/(dashboard)' : '/(auth)/sign-up'} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'white' },
});
