import { Stack } from 'expo-router';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

import { translateScreen } from '@/localisation';
import { NotificationHandler } from '@/services/push';

import { useBackButton } from '../back-button';
import { AdaptiveSafeAreaView } from '../components/AdaptiveSafeAreaView';
import { openAddress } from '../links/openAddress';
import { newScreenLayout } from '../NewScreen';
import { OnceDrawn } from '../OnceDrawn';
import { ActionPromptProvider, useActionPrompt } from './ActionPrompt';
import { BottomNav } from './BottomNav';

export function DashboardLayout() {
  return (
    <ActionPromptProvider firstText={translateScreen('dashboard.scanQR')}>
      <OnceDrawn>
        <NotificationHandler onOpen={openAddress} />
      </OnceDrawn>
      <TabbedPage />
    </ActionPromptProvider>
  );
}

export function MembershipLayout() {
  return (
    <ActionPromptProvider firstText="Scan a QR to start living">
      <TabbedPage />
    </ActionPromptProvider>
  );
}

function TabbedPage() {
  const { setShowBackButton } = useBackButton();
  const { showActionPrompt, actionPromptText } = useActionPrompt();

  useEffect(() => setShowBackButton(true), [setShowBackButton]);

  return (
    <AdaptiveSafeAreaView style={styles.page}>
      <Stack
        screenLayout={newScreenLayout}
        screenOptions={{
          headerShown: false,
          gestureEnabled: false,
          animation: 'none',
          contentStyle: { backgroundColor: 'white' },
        }}
      />
      <BottomNav showActionPrompt={showActionPrompt} actionPromptText={actionPromptText} />
    </AdaptiveSafeAreaView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'white' } });
