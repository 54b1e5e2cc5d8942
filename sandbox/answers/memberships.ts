import { randomInt } from 'node:crypto';

import type { Perk, UserMembership } from '@/services/records';

import { type Context, type RiderContext, SandboxError } from '../context';
import { type HeldMembership, type MembershipOffer, nextNumber, type System } from '../world';
import { gid } from '../world/ids';
import type { MutationsNamed, QueriesNamed } from './answers.types';
import { findOrRefuse } from './find';

const DAY_MS = 86_400_000;
/** How long after its end a membership can still be renewed. */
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
    // A query for a single membership also finds one that has ended, as long as it can be renewed.
    const isWanted = user_id && membership_id ? isRenewable : isActive;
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
  /** What the rider must send besides the membership's id depends on its `auth_type`. */
  addUserMembership({ body }, context) {
    const offer = findOffer(body.membership_id, context);
    const held = findHeld(offer, context);
    const wantsNewCode = held && isPending(held) && offer.auth_type === 'email' && body.resend;
    if (held && !wantsNewCode) throw new SandboxError('duplicate');

    switch (offer.auth_type) {
      case 'email': {
        const email = body.email ?? '';
        // A membership without `valid_emails` accepts any address.
        const endings = offer.valid_emails?.length ? offer.valid_emails : [''];
        if (!email || !endings.some(ending => email.endsWith(ending))) {
          throw new SandboxError('invalid_email');
        }
        const emailCode = String(randomInt(1_000, 10_000));
        if (held) Object.assign(held, { email, emailCode });
        return { data: { id: (held ?? addMembership(offer, context, { email, emailCode })).id } };
      }
      case 'admin':
        return { data: { id: addMembership(offer, context).id } };
      case 'password':
        if (body.password !== offer.password) throw new SandboxError('bad_password');
        return { id: addMembership(offer, context, approvedNow(context)).id };
      case '':
      case null:
      case undefined:
        return { id: buyMembership(offer, body.membership_price_id, context).id };
    }
  },

  membershipActions({ body }, context) {
    const offer = findOffer(body.membership_id, context);
    if (findHeld(offer, context)) return { error_type: 'duplicate' };
    return { id: buyMembership(offer, body.membership_price_id, context).id };
  },

  /** `membershipId` is the rider's own membership to cancel it, but the offer to renew it. */
  userMembershipActions({ membershipId, action }, context) {
    const held = findOrRefuse(ownMemberships(context), 'membership', each =>
      action === 'cancel' ? each.id === membershipId : each.membershipId === membershipId,
    );
    if (action === 'cancel') {
      held.canceled_on = context.now.toISOString();
    } else {
      held.canceled_on = undefined;
      const offer = findOffer(held.membershipId, context);
      if (!isActive(held, context)) Object.assign(held, payPeriod(offer, held.priceId, context));
    }
    return { message: 'Saved' };
  },

  verifyMembershipEmailCode({ userMembershipId, body }, context) {
    const held = findOrRefuse(
      ownMemberships(context),
      'membership',
      ({ id }) => id === userMembershipId,
    );
    if (!held.emailCode || held.emailCode !== body.auth_code || held.email !== body.email) {
      throw new SandboxError('invalid_value');
    }
    Object.assign(held, approvedNow(context), { emailCode: undefined });
    return { message: 'Verified' };
  },
};

/** Finds a perk of the rider's active memberships, if it is valid in this system. */
export function findHeldPerk(uuid: string, system: System, context: RiderContext) {
  const heldPerks = ownMemberships(context)
    .filter(held => isActive(held, context))
    .map(({ membershipId }) => findOffer(membershipId, context))
    .flatMap(membership => membership.perks.map(perk => ({ perk, membership })));
  return findOrRefuse(
    heldPerks,
    'benefit',
    ({ perk }) => perk.uuid === uuid && perk.system_uuid === system.gid && !perk.archived_on,
  );
}

function hasPerkIn(systemGid: string, perks: Perk[]) {
  return perks.some(perk => perk.system_uuid === systemGid && !perk.archived_on);
}

function findOffer(membershipId: string, { world }: Context) {
  return findOrRefuse(world.memberships, 'membership', ({ id }) => id === membershipId);
}

function ownMemberships({ world, user }: RiderContext) {
  return world.heldMemberships.filter(({ riderId }) => riderId === user.id);
}

/** Finds the rider's own membership of this offer, if it is active or pending. */
function findHeld({ id }: MembershipOffer, context: RiderContext) {
  return ownMemberships(context).find(
    held => held.membershipId === id && (isPending(held) || isActive(held, context)),
  );
}

function isPending({ approved_on, rejected_on }: HeldMembership) {
  return !approved_on && !rejected_on;
}

function isActive({ approved_on, paidUntil }: HeldMembership, { now }: Context) {
  return Boolean(approved_on) && (!paidUntil || Date.parse(paidUntil) > now.getTime());
}

function isRenewable({ approved_on, paidUntil }: HeldMembership, { now }: Context) {
  const lastDay = paidUntil ? Date.parse(paidUntil) + RENEWABLE_DAYS * DAY_MS : Infinity;
  return Boolean(approved_on) && lastDay > now.getTime();
}

/** Adds a membership to the rider's own. It replaces an earlier one of the same offer. */
function addMembership(
  offer: MembershipOffer,
  { world, user }: RiderContext,
  fields?: Partial<HeldMembership>,
) {
  const id = gid('userMembership', nextNumber(world));
  const held: HeldMembership = { id, riderId: user.id, membershipId: offer.id, ...fields };
  const others = world.heldMemberships.filter(
    ({ riderId, membershipId }) => riderId !== user.id || membershipId !== offer.id,
  );
  world.heldMemberships = [...others, held];
  return held;
}

/** Adds an approved membership, and charges the rider unless it is free. */
function buyMembership(offer: MembershipOffer, priceId: string | undefined, context: RiderContext) {
  const payment = offer.prices?.length ? payPeriod(offer, priceId, context) : {};
  return addMembership(offer, context, { ...approvedNow(context), ...payment });
}

function approvedNow({ now }: Context) {
  return { approved_on: now.toISOString() };
}

function payPeriod(
  { prices }: MembershipOffer,
  priceId: string | undefined,
  { user, now }: RiderContext,
) {
  const price = findOrRefuse(prices ?? [], 'price', ({ id }) => id === priceId);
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
    active: isActive(held, context),
    expired: Boolean(approved_on) && !isActive(held, context),
    canceled: Boolean(canceled_on),
    canceled_on,
    approved_on,
    rejected_on,
    expires_on: paidUntil,
    renews_on: held.isFixedTerm ? undefined : paidUntil,
    email,
    membership_price: price && {
      price: price.price,
      renewal_interval: describeInterval(price.interval ?? 0),
      auto_renews: !held.isFixedTerm,
    },
  };
}

function describeInterval(intervalSeconds: number) {
  const months = Math.round((intervalSeconds * 1_000) / DAY_MS / 30.4);
  if (months === 12) return 'year';
  return months === 1 ? 'month' : `${months} months`;
}
