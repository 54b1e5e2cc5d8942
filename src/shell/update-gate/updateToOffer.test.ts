import { updateToOffer, type EarlierChecks } from './updateToOffer';

const HOUR = 3_600_000;
const now = 1_000 * HOUR;

const refused = { forceUpgrade: true, recommendUpgrade: false, at: now };
const outdated = { forceUpgrade: false, recommendUpgrade: true, at: now };
const current = { forceUpgrade: false, recommendUpgrade: false, at: now };

type Case = {
  when: string;
  earlier?: Partial<EarlierChecks>;
  answer?: typeof refused;
  offers: ReturnType<typeof updateToOffer>;
};

test.each<Case>([
  { when: 'nothing is known', offers: undefined },
  {
    when: 'this version was refused',
    earlier: { mustUpdate: true, refusedVersion: '2.0' },
    offers: 'forced',
  },
  { when: 'an unnamed version was refused', earlier: { mustUpdate: true }, offers: undefined },
  {
    when: 'the rider has updated since',
    earlier: { mustUpdate: true, refusedVersion: '1.9' },
    offers: undefined,
  },
  { when: 'the server refuses it', answer: refused, offers: 'forced' },
  {
    when: 'the server takes it back',
    earlier: { mustUpdate: true },
    answer: current,
    offers: undefined,
  },
  { when: 'there is a newer one', answer: outdated, offers: 'recommended' },
  {
    when: 'it was put off an hour ago',
    earlier: { putOffAt: now - HOUR },
    answer: outdated,
    offers: undefined,
  },
  {
    when: 'it was put off yesterday',
    earlier: { putOffAt: now - 24 * HOUR },
    answer: outdated,
    offers: 'recommended',
  },
])('when $when, version 2.0 offers: $offers', ({ earlier, answer, offers }) => {
  expect(updateToOffer('2.0', { mustUpdate: false, ...earlier }, answer)).toBe(offers);
});
