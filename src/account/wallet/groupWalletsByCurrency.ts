import type { WalletBalance } from '@/services/records';

/** One group for each currency, with its total. Groups and wallets keep the server's order. */
export function groupWalletsByCurrency(wallets: WalletBalance[]) {
  const groups = new Map<string, WalletBalance[]>();
  for (const wallet of wallets) {
    const currency = (wallet.currency || 'USD').toUpperCase();
    groups.set(currency, [...(groups.get(currency) ?? []), wallet]);
  }
  return [...groups].map(([currency, group]) => ({
    currency,
    wallets: group,
    totalCents: group.reduce((total, { balance }) => total + (balance ?? 0), 0),
  }));
}
