import { randomUUID } from 'node:crypto';

import { SandboxError } from '../context';
import { nextNumber } from '../world';
import { gid } from '../world/ids';
import type { MutationsNamed, QueriesNamed } from './answers.types';
import { findOrRefuse } from './find';
import { cardRecord } from './records';

export const paymentQueries: QueriesNamed<
  'stripeCards' | 'getPaymentMethods' | 'userCards' | 'userCoupons'
> = {
  stripeCards({ customerId }, { world }) {
    const customer = world.riders.find(rider => rider.stripeCustomerId === customerId);
    return { data: customer?.cards.map(cardRecord) ?? [] };
  },

  getPaymentMethods({ paymentMethodId }, { world }) {
    const cards = world.riders.flatMap(rider => rider.cards);
    return cardRecord(findOrRefuse(cards, 'payment method', ({ id }) => id === paymentMethodId));
  },

  userCards: (_input, { user }) => ({ stripe: user.cards.map(cardRecord) }),
  userCoupons: (_input, { user }) => user.coupons,
};

export const paymentMutations: MutationsNamed<'ephemeralKeys' | 'applyUserCoupon'> = {
  ephemeralKeys({ customerId }, { world }) {
    const isKnown = world.riders.some(rider => rider.stripeCustomerId === customerId);
    return { ephemeralKey: isKnown ? `ek_test_${randomUUID()}` : '' };
  },

  applyUserCoupon({ body: { couponCode, system_gid } }, { world, user }) {
    if (user.coupons.some(({ code }) => code === couponCode)) {
      throw new SandboxError('You already have this voucher');
    }
    const voucher = world.vouchers.find(
      each => each.code === couponCode && each.system_gid === system_gid,
    );
    if (!voucher) throw new SandboxError('This voucher is not valid here');
    const number = nextNumber(world);
    user.coupons.push({ ...voucher, id: 3_000 + number, gid: gid('coupon', number) });
    return { message: 'Added' };
  },
};
