const americanFormats = [
  { pattern: /^1(\d{3})(\d{3})(\d{4})$/, format: '+1 ($1) $2-$3' },
  { pattern: /^(\d{3})(\d{3})(\d{4})$/, format: '($1) $2-$3' },
  { pattern: /^(\d{3})(\d{4})$/, format: '$1-$2' },
];

/** Writes American numbers like "(802) 555-0101"; others, and any with a "+", as "+" and digits. */
export function formatPhone(phone: string) {
  if (!phone) return '';
  const digits = phone.replace(/\D/g, '');
  const american = phone.startsWith('+')
    ? undefined
    : americanFormats.find(({ pattern }) => pattern.test(digits));
  return american ? digits.replace(american.pattern, american.format) : `+${digits}`;
}
