import { randomInt } from 'node:crypto';

import type { Perk, UserMembership } from '@/services/records';

import { type Context, type RiderContext, SandboxError } from '../context';
import { type HeldMembership, type MembershipOffer, nextNumber, type System } from '../world';
import { gid } from '../world/ids';
import type { MutationsNamed, QueriesNamed } from './answers.types';
import { find } from './find';

const DAY_MS = 86_400_000;
/** So long after its end a membership still counts as the rider's, to be renewed. */
const RENEWABLE_DAYS = 30;

export const membershipQueries: QueriesNamed<'membership' | 'userMembership'> = {
  membership({ query }, { world }) {
    const { limit = 100, membership_id, system_id, pattern = '' } = query;
    const found = world.memberships.filter(
      ({ id, name, perks }) =>
        (!membership_id || id === membership_id) &&
        (!system_id || hasPerkIn(system_id, perks)) &&
        name.toLowerCase().includes(pattern.toLowerCase()),
    );
    return {
      data: found.slice(0, limit).map(({ password: _secret, ...membership }) => membership),
    };
  },

  userMembership({ query }, context) {
    const { limit, user_id, membership_id, system_id, status } = query;
    if (user_id && user_id !== context.user.id) return { data: [] };
    // One that has just ended can be renewed, so it still comes to whoever asks for it alone.
    const isWanted = user_id && membership_id ? isRenewable : isInForce;
    const found = ownMemberships(context)
      .filter(({ membershipId }) => !membership_id || membershipId === membership_id)
      .filter(held => !status || isWanted(held, context))
      .map(held => userMembershipRecord(held, context))
      .filter(({ membership }) => !system_id || hasPerkIn(system_id, membership?.perks ?? []));
    return { data: found.slice(0, limit) };
  },
};

export const membershipMutations: MutationsNamed<
  'addUserMembership' | 'membershipActions' | 'userMembershipActions' | 'verifyMembershipEmailCode'
> = {
  /** The membership's own way of joining decides what else the rider must send. */
  addUserMembership({ body }, context) {
    const offer = findOffer(body.membership_id, context);
    const held = findHeld(offer, context);
    const isUnconfirmed = held && isWaiting(held) && offer.auth_type === 'email';
    if (held && !isUnconfirmed) throw new SandboxError('duplicate');

    switch (offer.auth_type) {
      case 'email': {
        const email = body.email ?? '';
        // A membership that lists no endings takes any address.
        const endings = offer.valid_emails?.length ? offer.valid_emails : [''];
        if (!email || !endings.some(ending => email.endsWith(ending))) {
          throw new SandboxError('invalid_email');
        }
        const emailCode = String(randomInt(1_000, 10_000));
        if (held) Object.assign(held, { email, emailCode });
        return { data: { id: (held ?? hold(offer, context, { email, emailCode })).id } };
      }
      case 'admin':
        return { data: { id: hold(offer, context).id } };
      case 'password':
        if (body.password !== offer.password) throw new SandboxError('bad_password');
        return { id: hold(offer, context, approval(context)).id };
      case '':
      case null:
      case undefined:
        return { id: join(offer, body.membership_price_id, context).id };
    }
  },

  membershipActions({ body }, context) {
    const offer = findOffer(body.membership_id, context);
    if (findHeld(offer, context)) return { error_type: 'duplicate' };
    return { id: join(offer, body.membership_price_id, context).id };
  },

  /** Cancelling names the rider's own membership, renewing the one on offer. */
  userMembershipActions({ membershipId, action }, context) {
    const held = find(ownMemberships(context), 'membership', each =>
      action === 'cancel' ? each.id === membershipId : each.membershipId === membershipId,
    );
    if (action === 'cancel') {
      held.canceled_on = context.now.toISOString();
    } else {
      held.canceled_on = undefined;
      const offer = findOffer(held.membershipId, context);
      if (!isInForce(held, context)) Object.assign(held, pay(offer, held.priceId, context));
    }
    return { message: 'Saved' };
  },

  verifyMembershipEmailCode({ userMembershipId, body }, context) {
    const held = find(ownMemberships(context), 'membership', ({ id }) => id === userMembershipId);
    if (!held.emailCode || held.emailCode !== body.auth_code || held.email !== body.email) {
      throw new SandboxError('invalid_value');
    }
    Object.assign(held, approval(context), { emailCode: undefined });
    return { message: 'Verified' };
  },
};

/** A live benefit for this system, out of a membership that the rider holds. */
export function findHeldPerk(uuid: string, system: System, context: RiderContext) {
  const benefits = ownMemberships(context)
    .filter(held => isInForce(held, context))
    .map(({ membershipId }) => findOffer(membershipId, context))
    .flatMap(membership => membership.perks.map(perk => ({ perk, membership })));
  return find(
    benefits,
    'benefit',
    ({ perk }) => perk.uuid === uuid && perk.system_uuid === system.gid && !perk.archived_on,
  );
}

function hasPerkIn(systemGid: string, perks: Perk[]) {
  return perks.some(perk => perk.system_uuid === systemGid && !perk.archived_on);
}

function findOffer(membershipId: string, { world }: Context) {
  return find(world.memberships, 'membership', ({ id }) => id === membershipId);
}

function ownMemberships({ world, user }: RiderContext) {
  return world.heldMemberships.filter(({ riderId }) => riderId === user.id);
}

/** The rider's own one of this kind, be it in force or still waiting. */
function findHeld({ id }: MembershipOffer, context: RiderContext) {
  return ownMemberships(context).find(
    held => held.membershipId === id && (isWaiting(held) || isInForce(held, context)),
  );
}

function isWaiting({ approved_on, rejected_on }: HeldMembership) {
  return !approved_on && !rejected_on;
}

function isInForce({ approved_on, paidUntil }: HeldMembership, { now }: Context) {
  return Boolean(approved_on) && (!paidUntil || Date.parse(paidUntil) > now.getTime());
}

function isRenewable({ approved_on, paidUntil }: HeldMembership, { now }: Context) {
  const lastDay = paidUntil ? Date.parse(paidUntil) + RENEWABLE_DAYS * DAY_MS : Infinity;
  return Boolean(approved_on) && lastDay > now.getTime();
}

/** A new membership takes the place of one of its kind that has ended. */
function hold(
  offer: MembershipOffer,
  { world, user }: RiderContext,
  more?: Partial<HeldMembership>,
) {
  const id = gid('userMembership', nextNumber(world));
  const held: HeldMembership = { id, riderId: user.id, membershipId: offer.id, ...more };
  const others = world.heldMemberships.filter(
    ({ riderId, membershipId }) => riderId !== user.id || membershipId !== offer.id,
  );
  world.heldMemberships = [...others, held];
  return held;
}

/** Joins at once, for money where the membership costs some. */
function join(offer: MembershipOffer, priceId: string | undefined, context: RiderContext) {
  const payment = offer.prices?.length ? pay(offer, priceId, context) : {};
  return hold(offer, context, { ...approval(context), ...payment });
}

function approval({ now }: Context) {
  return { approved_on: now.toISOString() };
}

function pay(
  { prices }: MembershipOffer,
  priceId: string | undefined,
  { user, now }: RiderContext,
) {
  const price = find(prices ?? [], 'price', ({ id }) => id === priceId);
  if (!user.cards.some(({ declineCode }) => !declineCode)) {
    throw new SandboxError('Your account has no card to pay with', 'PAYMENT_REQUIRED');
  }
  const paidUntil = new Date(now.getTime() + (price.interval ?? 0) * 1_000).toISOString();
  return { priceId: price.id, paidUntil };
}

function userMembershipRecord(held: HeldMembership, context: RiderContext): UserMembership {
  const { id, name, logo_url, auth_type, perks, credit_card_hold, prices } = findOffer(
    held.membershipId,
    context,
  );
  const price = prices?.find(each => each.id === held.priceId);
  const { approved_on, rejected_on, canceled_on, email, paidUntil } = held;
  return {
    id: held.id,
    membership_id: id,
    membership: { id, name, logo_url, auth_type, perks, credit_card_hold },
    active: isInForce(held, context),
    expired: Boolean(approved_on) && !isInForce(held, context),
    canceled: Boolean(canceled_on),
    canceled_on,
    approved_on,
    rejected_on,
    expires_on: paidUntil,
    renews_on: held.isFixedTerm ? undefined : paidUntil,
    email,
    membership_price: price && {
      price: price.price,
      renewal_interval: inWords(price.interval ?? 0),
      auto_renews: !held.isFixedTerm,
    },
  };
}

function inWords(intervalSeconds: number) {
  const months = Math.round((intervalSeconds * 1_000) / DAY_MS / 30.4);
  if (months === 12) return 'year';
  return months === 1 ? 'month' : `${months} months`;
}
