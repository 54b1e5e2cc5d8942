import { useQuery } from '@tanstack/react-query';
import { router, useNavigation } from 'expo-router';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { CardSheetResult } from '@/account/payment/card-sheet/CardSheet.types';
import { PaymentSheet } from '@/account/payment/PaymentSheet';
import { usePaymentMethods } from '@/account/payment/usePaymentMethods';
import { ChatWebView } from '@/account/support-chat/ChatWebView';
import { useAppTranslation } from '@/localisation';
import { Analytics, failureDetails } from '@/services/analytics';
import { useAuth } from '@/services/auth';
import { device } from '@/services/device/device';
import { useProcedures } from '@/services/procedures';
import { storedKeys } from '@/services/storage/storedKeys';
import { LinkText } from '@/shell/components/LinkText';
import { PageContainer } from '@/shell/components/PageContainer';
import { showAlert } from '@/shell/platform/alert';
import { showErrorToast } from '@/shell/toast';
import { Column, Row, Text } from '@/theme';
import { brand } from '@/theme/brand';
import { getResponsiveFontSize } from '@/theme/textScaling';

import { UserInfoItem } from './UserInfoItem';
import { UserProfile } from './UserProfile';
import { WalletBalanceCard } from './WalletBalanceCard';

export function ProfileScreen() {
  const { t, tc, ts } = useAppTranslation();
  const { top } = useSafeAreaInsets();
  const { user, logout } = useAuth();
  const payment = usePaymentMethods(user);
  const navigation = useNavigation();
  const [isChatOpen, setChatOpen] = useState(false);
  const procedures = useProcedures();
  const whenSignedIn = { enabled: !!user.userToken };
  const { data: profile, isLoading } = useQuery(
    procedures.userInfo.queryOptions(undefined, whenSignedIn),
  );
  const wallets = useQuery(procedures.userWalletRoute.queryOptions(undefined, whenSignedIn));

  async function openCardSheet() {
    const isReady = await payment.preparePaymentSheet();
    // On a slow network the rider may have left: the sheet must not open over another screen.
    if (!navigation.isFocused()) return;
    if (isReady) payment.setCustomerSheet(true);
    else showErrorToast(t('erroroccouredpleasetrylater'));
  }

  function askToLogOut() {
    showAlert(ts('profile.logOutTitle'), ts('profile.logOutMessage'), [
      { text: tc('button.cancel'), style: 'cancel' },
      { text: ts('profile.logOut'), style: 'destructive', onPress: () => void logout() },
    ]);
  }

  return (
    <PageContainer>
      <ScrollView contentContainerStyle={[styles.content, { paddingTop: top + 20 }]}>
        <UserProfile
          name={isLoading ? undefined : (profile?.fullName ?? '')}
          phone={user.phone}
          email={profile?.email ?? ''}
          onPress={() => router.navigate(`/user/${profile?.id ?? user.metadata.id}/edit`)}
        />
        <WalletBalanceCard wallets={wallets.data} isLoading={wallets.isPending} />
        <UserInfoItem
          title={ts('profile.paymentOptions')}
          isBusy={payment.loading}
          onPress={openCardSheet}
        />
        <UserInfoItem
          title={ts('profile.memberships')}
          onPress={() => router.navigate('/membership')}
        />
        <UserInfoItem title={ts('profile.reportProblem')} onPress={() => setChatOpen(true)} />
        <Column flex={1} />
        <Row justifyContent="space-between" alignItems="center" gap={12}>
          <LinkText {...footerText} onPress={() => router.navigate('/legal')}>
            {ts('profile.legal')}
          </LinkText>
          <Text {...footerText}>{device.appVersion}</Text>
          <LinkText {...footerText} accessibilityRole="button" onPress={askToLogOut}>
            {ts('profile.logOut')}
          </LinkText>
        </Row>
      </ScrollView>
      <PaymentSheet
        payment={payment}
        headerText={ts('profile.minimumCharge')}
        onResult={storeChosenCard}
      />
      <ChatWebView chatOpen={isChatOpen} showIcon={false} onClose={() => setChatOpen(false)} />
    </PageContainer>
  );
}

function storeChosenCard({ paymentOption, error }: CardSheetResult) {
  if (error || !paymentOption) return;
  const { image = '', label = '' } = paymentOption;
  storedKeys.lastSelectedPaymentMethod.write({ image, label }).catch((failure: unknown) => {
    void Analytics.track('Payment Method Save Error', {
      ...failureDetails(failure),
      screen: 'profile',
    });
  });
}

const footerText = {
  color: brand.text,
  fontFamily: 'MontserratMediumItalic',
  fontSize: getResponsiveFontSize('medium'),
} as const;

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: 16, paddingHorizontal: 20, paddingBottom: 20 },
});
