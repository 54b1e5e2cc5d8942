import { needsCard } from '@/offer/needsCard';
import type { UserMembership } from '@/services/records';
import { settings } from '@/services/settings';

import { cardHoldCents, defaultMembershipId } from './unitRules';

const perk = (uuid: string, system_uuid = 'S1', archived_on?: string) => ({
  uuid,
  system_uuid,
  archived_on,
});
const held = (id: string, ...perks: object[]): UserMembership => ({
  id: `held ${id}`,
  active: true,
  membership: { id, perks },
});
const vexo = held(settings.VEXO_ID, perk('P0'));
const endedVexo = { ...vexo, active: false };
const ferry = held('ferry', perk('P1'));
const club = held('club', perk('P2'));
const VEXO = settings.VEXO_ID;

test.each([
  { when: 'one was used last', last: 'P1', own: [ferry, club, vexo], chosen: 'ferry' },
  { when: 'vexo is one of several', own: [vexo, ferry, club], heldVexo: vexo, chosen: VEXO },
  { when: 'the one used last is gone', last: 'P9', own: [ferry], heldVexo: vexo, chosen: VEXO },
  { when: 'vexo ended', last: 'P0', own: [club, vexo], heldVexo: endedVexo, chosen: 'club' },
  { when: 'two have a perk in this system', own: [ferry, club], chosen: 'club' },
  { when: 'one is for another system', own: [held('far', perk('P3', 'S2'))], chosen: undefined },
  {
    when: 'the perk that was used last is archived',
    last: 'P4',
    own: [held('old', perk('P4', 'S1', '2024'))],
    chosen: undefined,
  },
  {
    when: 'the server sends an empty text for no perks',
    own: [{ ...club, membership: { id: 'club', perks: '' as never } }],
    chosen: undefined,
  },
  { when: 'the rider holds none', own: [], chosen: undefined },
])('when $when, the default membership is $chosen', ({ last, own, heldVexo, chosen }) => {
  const system = { gid: 'S1', last_perk_id: last };
  expect(defaultMembershipId({ system, memberships: own, heldVexo })).toBe(chosen);
});

test("the chosen membership's card hold replaces the system's", () => {
  const system = { credit_card_hold: 5_000 };
  const free = { ...club, membership: { id: 'club', credit_card_hold: 0 } };
  const unit = {
    system,
    memberships: [ferry, free],
    vexoOffer: { id: 'V', credit_card_hold: 100 },
  };
  expect(cardHoldCents('club', unit)).toBe(0);
  expect(cardHoldCents('ferry', unit)).toBe(5_000);
  expect(cardHoldCents(VEXO, unit)).toBe(100);
  expect(cardHoldCents(undefined, { system: {}, memberships: [] })).toBe(0);
});

test.each([
  { system: {}, isNeeded: false },
  { system: { hasRates: true, billing: true }, isNeeded: true },
  { system: { hasRates: true, billing: true, allow_rental_without_card: true }, isNeeded: false },
  { system: { requireCreditCard: true, allow_rental_without_card: true }, isNeeded: true },
])('a system with $system needs a card: $isNeeded', ({ system, isNeeded }) => {
  expect(needsCard(system)).toBe(isNeeded);
});
