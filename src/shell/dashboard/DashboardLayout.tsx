import { Stack } from 'expo-router';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

import { translateScreen } from '@/localisation';
import { NotificationHandler } from '@/services/push';

import { AfterFirstRender } from '../AfterFirstRender';
import { useBackButton } from '../back-button';
import { AdaptiveSafeAreaView } from '../components/AdaptiveSafeAreaView';
import { withDoubleTapGuard } from '../DoubleTapGuard';
import { openAddress } from '../links/openAddress';
import { ActionPromptProvider, useActionPrompt } from './ActionPrompt';
import { BottomNav } from './BottomNav';

export function DashboardLayout() {
  return (
    <ActionPromptProvider initialText={translateScreen('dashboard.scanQR')}>
      <AfterFirstRender>
        <NotificationHandler onOpen={openAddress} />
      </AfterFirstRender>
      <TabbedPage />
    </ActionPromptProvider>
  );
}

export function MembershipLayout() {
  return (
    <ActionPromptProvider initialText="Scan a QR to start living">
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
        screenLayout={withDoubleTapGuard}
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
