/** Formats an amount that is not in cents: 1234.5 is "$1,234.50", or "1234.50 credits". */
export function formatCurrency(
  amount: number | null | undefined,
  currencyCode: string | null | undefined,
) {
  const currency = currencyCode || 'USD';
  // `Intl.NumberFormat` throws at anything but three letters.
  if (!/^[a-z]{3}$/i.test(currency)) return `${(amount ?? 0).toFixed(2)} ${currency}`;
  return new Intl.NumberFormat('en-US', { style: 'currency', currency }).format(amount ?? 0);
}

/** Formats cents: 1260 is "$12.60". */
export function formatCents(
  cents: number | null | undefined,
  currencyCode: string | null | undefined,
) {
  return formatCurrency((cents ?? 0) / 100, currencyCode);
}
