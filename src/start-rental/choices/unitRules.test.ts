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
const ferry = held('ferry', perk('P1'));
const club = held('club', perk('P2'));

test.each([
  { when: 'one was used last', lastPerk: 'P1', memberships: [ferry, club, vexo], chosen: 'ferry' },
  {
    when: 'vexo is one of several',
    memberships: [ferry, club, vexo],
    heldVexo: vexo,
    chosen: settings.VEXO_ID,
  },
  {
    when: 'the one used last is gone',
    lastPerk: 'P9',
    memberships: [ferry],
    heldVexo: vexo,
    chosen: settings.VEXO_ID,
  },
  {
    when: 'vexo was used last and has ended',
    lastPerk: 'P0',
    memberships: [club, vexo],
    heldVexo: { ...vexo, active: false },
    chosen: 'club',
  },
  { when: 'two have a perk in this system', memberships: [ferry, club], chosen: 'club' },
  {
    when: 'the only perk is for another system',
    memberships: [held('far', perk('P3', 'S2'))],
    chosen: undefined,
  },
  {
    when: 'the perk that was used last is archived',
    lastPerk: 'P4',
    memberships: [held('old', perk('P4', 'S1', '2024'))],
    chosen: undefined,
  },
  {
    when: 'the server sends an empty text for no perks',
    memberships: [{ ...club, membership: { id: 'club', perks: '' as never } }],
    chosen: undefined,
  },
  { when: 'the rider holds none', memberships: [], chosen: undefined },
])('when $when, the default membership is $chosen', ({ lastPerk, chosen, ...own }) => {
  const system = { gid: 'S1', last_perk_id: lastPerk };
  expect(defaultMembershipId({ system, ...own })).toBe(chosen);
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
  expect(cardHoldCents(settings.VEXO_ID, unit)).toBe(100);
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
