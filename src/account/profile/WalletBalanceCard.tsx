import { Pressable, StyleSheet } from 'react-native';

import { walletsByCurrency } from '@/account/wallet/walletsByCurrency';
import { useAppTranslation } from '@/localisation';
import { formatCurrency } from '@/services/format';
import type { WalletBalance } from '@/services/records';
import { getResponsiveFontSize } from '@/theme/textScaling';
import { Text } from '@/theme';
import { brand } from '@/theme/brand';

type WalletBalanceCardProps = { wallets: WalletBalance[]; onPress?: () => void };

/** What the rider has in US dollars, in all operators' wallets together. */
export function WalletBalanceCard({ wallets, onPress }: WalletBalanceCardProps) {
  const { t } = useAppTranslation();
  const dollars = walletsByCurrency(wallets).find(({ currency }) => currency === 'USD');

  return (
    <Pressable
      accessibilityRole={onPress && 'button'}
      focusable={!!onPress}
      onPress={onPress}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <Text
        color={brand.ink}
        fontFamily="MontserratSemiBold"
        fontSize={getResponsiveFontSize('regular')}
      >
        {t('currentBalance')}
      </Text>
      <Text color={brand.ink} fontFamily="MontserratBold" fontSize={getResponsiveFontSize('h1')}>
        {formatCurrency((dollars?.totalCents ?? 0) / 100, 'USD')}
      </Text>
      <Text color="$color11" textAlign="center" fontSize={getResponsiveFontSize('small')}>
        {t('walletDescription')}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: 4,
    width: '100%',
    paddingVertical: 16,
    paddingHorizontal: 20,
    borderWidth: 1.5,
    borderColor: brand.teal,
    borderRadius: 16,
    backgroundColor: 'white',
  },
  pressed: { opacity: 0.8 },
});
