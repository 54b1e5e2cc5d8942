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
const network = held(settings.VEXO_ID, perk('P0'));
const ferry = held('ferry', perk('P1'));
const club = held('club', perk('P2'));

test.each([
  { of: 'the last rental', last: 'P1', all: [ferry, club, network], chosen: 'ferry' },
  { of: 'the network', all: [ferry, club, network], network, chosen: settings.VEXO_ID },
  {
    of: 'the network, the last one being gone',
    last: 'P9',
    all: [ferry],
    network,
    chosen: settings.VEXO_ID,
  },
  {
    of: 'this system, that of the network having ended',
    last: 'P0',
    all: [club, network],
    network: { ...network, active: false },
    chosen: 'club',
  },
  { of: 'this system', all: [ferry, club], chosen: 'club' },
  { of: 'another system', all: [held('far', perk('P3', 'S2'))], chosen: undefined },
  {
    of: 'earlier years',
    last: 'P4',
    all: [held('old', perk('P4', 'S1', '2024'))],
    chosen: undefined,
  },
  {
    of: 'no benefits, sent as an empty text',
    all: [{ ...club, membership: { id: 'club', perks: '' as never } }],
    chosen: undefined,
  },
  { of: 'nobody', all: [], chosen: undefined },
])('a membership of $of', ({ last, all, network: own, chosen }) => {
  expect(defaultMembershipId({ gid: 'S1', last_perk_id: last }, all, own)).toBe(chosen);
});

test("the chosen membership's hold comes before the system's", () => {
  const system = { credit_card_hold: 5_000 };
  const plus = { ...club, membership: { id: 'club', credit_card_hold: 0 } };
  expect(cardHoldCents('club', system, [plus], undefined)).toBe(0);
  expect(cardHoldCents('ferry', system, [ferry], undefined)).toBe(5_000);
  expect(cardHoldCents(settings.VEXO_ID, system, [], { id: 'V', credit_card_hold: 100 })).toBe(100);
  expect(cardHoldCents(undefined, {}, [], undefined)).toBe(0);
});

test.each([
  { system: {}, isNeeded: false },
  { system: { hasRates: true, billing: true }, isNeeded: true },
  { system: { hasRates: true, billing: true, allow_rental_without_card: true }, isNeeded: false },
  { system: { requireCreditCard: true, allow_rental_without_card: true }, isNeeded: true },
])('a system with $system needs a card: $isNeeded', ({ system, isNeeded }) => {
  expect(needsCard(system)).toBe(isNeeded);
});
