import type { UserCoupon } from '@/services/records';

import { formatCents } from './formatCurrency';

type Voucher = Pick<UserCoupon, 'discount_type' | 'type' | 'discount'>;

/** Always in English. `currency` is that of the running rental, if there is one. */
export function getVoucherDescription(voucher: Voucher, currency?: string | null) {
  const type = voucher.discount_type || voucher.type;
  const discount = voucher.discount ?? 0;

  if (type === 'percent') return `Enjoy ${discount}% off on your rental!`;
  if (type === 'money') return `Enjoy ${formatCents(discount, currency)} off on your rental!`;
  if (type === 'time') {
    const hours = Number((discount / 3600).toFixed(2));
    return `Enjoy ${hours} ${hours === 1 ? 'hour' : 'hours'} free on your rental!`;
  }
  return 'Enjoy a discount on your rental!';
}
