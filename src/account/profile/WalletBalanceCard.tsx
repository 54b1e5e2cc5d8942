import { Pressable, StyleSheet } from 'react-native';

import { groupWalletsByCurrency } from '@/account/wallet/groupWalletsByCurrency';
import { useAppTranslation } from '@/localisation';
import { formatCents } from '@/services/format';
import type { WalletBalance } from '@/services/records';
import { Shimmer } from '@/shell/components/Shimmer';
import { Text } from '@/theme';
import { brand } from '@/theme/brand';
import { getResponsiveFontSize } from '@/theme/textScaling';

type WalletBalanceCardProps = {
  /** Undefined until the server has answered; null when the rider has none. */
  wallets?: WalletBalance[] | null;
  /** Shows a shimmer in place of the balance. */
  isLoading?: boolean;
  onPress?: () => void;
};

/** The rider's total balance in US dollars or, if that is zero, in another currency. */
export function WalletBalanceCard({ wallets, isLoading, onPress }: WalletBalanceCardProps) {
  const { t } = useAppTranslation();
  const totals = groupWalletsByCurrency(wallets ?? []).filter(({ totalCents }) => totalCents);
  const shownTotal = totals.find(({ currency }) => currency === 'USD') ?? totals[0];
  const balance = formatCents(shownTotal?.totalCents, shownTotal?.currency);
  const fontSize = getResponsiveFontSize('h1');

  return (
    <Pressable
      accessibilityRole={onPress && 'button'}
      focusable={!!onPress}
      onPress={onPress}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <Text look="label">{t('currentBalance')}</Text>
      {isLoading ? (
        <Shimmer width={120} height={fontSize * 1.25} />
      ) : (
        <Text color={brand.text} fontWeight={700} fontSize={fontSize}>
          {wallets === undefined ? '–' : balance}
        </Text>
      )}
      <Text look="note" color="$color11" textAlign="center">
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
