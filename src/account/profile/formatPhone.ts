const americanForms = [
  { digits: /^1(\d{3})(\d{3})(\d{4})$/, shown: '+1 ($1) $2-$3' },
  { digits: /^(\d{3})(\d{3})(\d{4})$/, shown: '($1) $2-$3' },
  { digits: /^(\d{3})(\d{4})$/, shown: '$1-$2' },
];

/** A phone number as American riders write it; any other keeps its digits together. */
export function formatPhone(phone: string) {
  if (!phone) return '';
  const typed = phone.replace(/\D/g, '');
  const form = phone.startsWith('+')
    ? undefined
    : americanForms.find(({ digits }) => digits.test(typed));
  return form ? typed.replace(form.digits, form.shown) : `+${typed}`;
}
