import type { WalletBalance } from '@/services/records';

/** The wallets of each currency, in the order in which the server lists them. */
export function walletsByCurrency(wallets: WalletBalance[]) {
  const groups = new Map<string, WalletBalance[]>();
  for (const wallet of wallets) {
    const currency = (wallet.currency || 'USD').toUpperCase();
    groups.set(currency, [...(groups.get(currency) ?? []), wallet]);
  }
  return [...groups].map(([currency, members]) => ({
    currency,
    wallets: members,
    totalCents: members.reduce((total, { balance }) => total + (balance ?? 0), 0),
  }));
}
