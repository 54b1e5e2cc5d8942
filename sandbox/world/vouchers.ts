import type { DiscountType } from '@/services/records';

import { gid } from './ids';
import { systemGids } from './systemGids';

/** A voucher of one system. Its discount is in percent, cents or seconds, depending on the type. */
export type Voucher = {
  id: number;
  gid: string;
  code: string;
  system_gid: string;
  discount_type: DiscountType;
  discount: number;
};

export function createVoucher(
  number: number,
  code: string,
  system: keyof typeof systemGids,
  discount_type: DiscountType,
  discount: number,
): Voucher {
  return {
    id: 3_000 + number,
    gid: gid('coupon', number),
    code,
    system_gid: systemGids[system],
    discount_type,
    discount,
  };
}

export function createVouchers(): Voucher[] {
  return [
    createVoucher(51, 'WELCOME', 'kayaks', 'percent', 50),
    createVoucher(52, 'HELLO', 'bikes', 'money', 200),
    createVoucher(53, 'NIGHTOWL', 'lockers', 'time', 7_200),
    createVoucher(54, 'FREERIDE', 'bikes', 'percent', 100),
  ];
}
