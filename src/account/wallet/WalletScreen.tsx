import { useQuery } from '@tanstack/react-query';
import { ScrollView, StyleSheet } from 'react-native';

import { WalletBalanceCard } from '@/account/profile/WalletBalanceCard';
import { useAppTranslation } from '@/localisation';
import { useAuth } from '@/services/auth';
import { formatCents } from '@/services/format';
import { useProcedures } from '@/services/procedures';
import { BelowBackButton, UniversalBackButton, useShownBackButton } from '@/shell/back-button';
import { AdaptiveSafeAreaView } from '@/shell/components/AdaptiveSafeAreaView';
import { PageContainer } from '@/shell/components/PageContainer';
import { Column, Row, Text } from '@/theme';
import { brand } from '@/theme/brand';

import { groupWalletsByCurrency } from './groupWalletsByCurrency';

export function WalletScreen() {
  const { t } = useAppTranslation();
  const { user } = useAuth();
  useShownBackButton();
  const procedures = useProcedures();
  const { data: wallets, isPending } = useQuery(
    procedures.userWalletRoute.queryOptions(undefined, { enabled: !!user.userToken }),
  );

  return (
    <AdaptiveSafeAreaView style={styles.page}>
      <UniversalBackButton />
      <PageContainer loading={isPending}>
        <BelowBackButton>
          <ScrollView contentContainerStyle={styles.content}>
            <WalletBalanceCard wallets={wallets} />
            <Text color={brand.text} fontWeight={600} fontSize="$5">
              {t('quickActions')}
            </Text>
            {groupWalletsByCurrency(wallets ?? []).map(group => (
              <CurrencyCard key={group.currency} {...group} />
            ))}
          </ScrollView>
        </BelowBackButton>
      </PageContainer>
    </AdaptiveSafeAreaView>
  );
}

function CurrencyCard({
  currency,
  wallets,
  totalCents,
}: ReturnType<typeof groupWalletsByCurrency>[number]) {
  const { t } = useAppTranslation();
  return (
    <Column
      borderWidth={1}
      borderColor="$borderColor"
      borderRadius="$4"
      backgroundColor="white"
      paddingHorizontal={16}
      paddingVertical={8}
    >
      <Row alignItems="center" justifyContent="space-between" gap={12} paddingVertical={8}>
        <Text flexShrink={1} color={brand.text} fontWeight={600} fontSize="$4">
          {currency} {t('wallets')}
        </Text>
        <Text color={brand.accountAccent} fontWeight={700} fontSize="$5">
          {formatCents(totalCents, currency)}
        </Text>
      </Row>
      {wallets.map(({ id, partner_name, balance }, index) => (
        <Row
          key={id}
          alignItems="center"
          justifyContent="space-between"
          gap={12}
          paddingVertical={12}
          borderColor="$borderColor"
          borderTopWidth={index > 0 ? 1 : 0}
        >
          <Text flexShrink={1} color={brand.text} fontWeight={500} fontSize="$3">
            {partner_name || t('generalWallet')}
          </Text>
          <Text color={brand.text} fontWeight={600} fontSize="$4">
            {formatCents(balance, currency)}
          </Text>
        </Row>
      ))}
    </Column>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  content: { gap: 16, paddingBottom: 32, paddingHorizontal: 20 },
});
