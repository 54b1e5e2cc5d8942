/** An amount in whole units, not cents: "$1,234.50". */
export function formatCurrency(
  amount: number | null | undefined,
  currencyCode: string | null | undefined,
) {
  return new Intl.NumberFormat('en-US', {
    style: 'currency',
    currency: currencyCode || 'USD',
  }).format(amount ?? 0);
}
