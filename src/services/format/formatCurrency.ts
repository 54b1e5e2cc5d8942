/** An amount in whole units: 1234.5 is "$1,234.50". An unknown currency stands behind it. */
export function formatCurrency(
  amount: number | null | undefined,
  currencyCode: string | null | undefined,
) {
  const currency = currencyCode || 'USD';
  // The formatter throws at any other text, and the screen with it.
  if (!/^[a-z]{3}$/i.test(currency)) return `${(amount ?? 0).toFixed(2)} ${currency}`;
  return new Intl.NumberFormat('en-US', { style: 'currency', currency }).format(amount ?? 0);
}

/** An amount in cents, as rentals are billed: 1260 is "$12.60". */
export function formatCents(
  cents: number | null | undefined,
  currencyCode: string | null | undefined,
) {
  return formatCurrency((cents ?? 0) / 100, currencyCode);
}
