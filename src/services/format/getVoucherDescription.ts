import type { UserCoupon } from '@/services/records';

type Voucher = Pick<UserCoupon, 'discount_type' | 'type' | 'discount'>;

/** Vouchers are described in English in every language. */
export function getVoucherDescription(voucher: Voucher) {
  const type = voucher.discount_type || voucher.type;
  const discount = voucher.discount ?? 0;

  if (type === 'percent') return `Enjoy ${discount}% off on your rental!`;
  if (type === 'money') return `Enjoy $${(discount / 100).toFixed(2)} off on your rental!`;
  if (type === 'time') {
    const hours = discount / 3600;
    return `Enjoy ${hours} ${hours === 1 ? 'hour' : 'hours'} free on your rental!`;
  }
  return 'Enjoy a discount on your rental!';
}
