import type { DiscountType } from '@/services/records';

import { gid } from './ids';
import { systemGids } from './systemGids';

/** A voucher of one system, in percent, cents or seconds. */
export type Voucher = {
  id: number;
  gid: string;
  code: string;
  system_gid: string;
  discount_type: DiscountType;
  discount: number;
};

export function voucher(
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
    voucher(51, 'WELCOME', 'kayaks', 'percent', 50),
    voucher(52, 'HELLO', 'bikes', 'money', 200),
    voucher(53, 'NIGHTOWL', 'lockers', 'time', 7_200),
    voucher(54, 'FREERIDE', 'bikes', 'percent', 100),
  ];
}
