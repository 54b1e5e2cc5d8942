import { updateToOffer, type StoredChecks } from './updateToOffer';

const HOUR = 3_600_000;
const now = 1_000 * HOUR;

const refused = { forceUpgrade: true, recommendUpgrade: false, receivedAt: now };
const outdated = { forceUpgrade: false, recommendUpgrade: true, receivedAt: now };
const current = { forceUpgrade: false, recommendUpgrade: false, receivedAt: now };

type Case = {
  when: string;
  stored?: Partial<StoredChecks>;
  answer?: typeof refused;
  offers: ReturnType<typeof updateToOffer>;
};

test.each<Case>([
  { when: 'nothing is known', offers: undefined },
  {
    when: 'this version was refused',
    stored: { mustUpdate: true, refusedVersion: '2.0' },
    offers: 'forced',
  },
  { when: 'an unnamed version was refused', stored: { mustUpdate: true }, offers: undefined },
  {
    when: 'the rider has updated since',
    stored: { mustUpdate: true, refusedVersion: '1.9' },
    offers: undefined,
  },
  { when: 'the server refuses this version', answer: refused, offers: 'forced' },
  {
    when: 'the server no longer refuses it',
    stored: { mustUpdate: true, refusedVersion: '2.0' },
    answer: current,
    offers: undefined,
  },
  { when: 'the server recommends a newer one', answer: outdated, offers: 'recommended' },
  {
    when: 'the rider put the update off an hour ago',
    stored: { putOffAt: now - HOUR },
    answer: outdated,
    offers: undefined,
  },
  {
    when: 'the rider put the update off yesterday',
    stored: { putOffAt: now - 24 * HOUR },
    answer: outdated,
    offers: 'recommended',
  },
])('when $when, version 2.0 offers: $offers', ({ stored, answer, offers }) => {
  expect(updateToOffer('2.0', { mustUpdate: false, ...stored }, answer)).toBe(offers);
});
