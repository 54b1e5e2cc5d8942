import type { EndRentalBody, StartRentalBody } from '@/services/procedures/contract';

import type { RiderContext } from '../context';
import { createWorld, sentCodes, findSignedInRider, type World } from '../world';
import { membershipIds } from '../world/memberships';
import { riderIds } from '../world/riders';
import { freeUnitGid, type KindCode } from '../world/units';
import { findOrRefuse } from './find';
import { procedures } from './procedures';

const { queries, mutations } = procedures;
const credentials = { phone: '', token: '', language: 'en' };
const seededAt = new Date('2025-06-03T12:00:00Z');
let world: World;

beforeEach(() => {
  world = createWorld(seededAt);
});

/** The context of a call by this rider, some minutes after the world was created. */
function contextAfter(minutes: number, rider: keyof typeof riderIds = 'mara'): RiderContext {
  return {
    world,
    user: findOrRefuse(world.riders, 'rider', ({ id }) => id === riderIds[rider]),
    now: new Date(seededAt.getTime() + minutes * 60_000),
    redeemCaptchaToken: token => token === 'passed',
    uploadUrl: fileName => fileName,
    fileUrl: fileName => fileName,
    hasFile: () => true,
  };
}

async function rentUnit(
  kind: KindCode,
  context = contextAfter(0),
  more?: Partial<StartRentalBody>,
) {
  const body: StartRentalBody = {
    hardware_id: freeUnitGid(kind),
    user_id: context.user.id,
    unlock_hardware: false,
    retry_pending_charges: true,
    ...more,
  };
  return mutations.startRental({ ...credentials, body }, context);
}

async function readRental(rentalId: string, context: RiderContext) {
  const query = { rental_id: rentalId, limit: 1 };
  const { data } = await queries.rental({ ...credentials, query }, context);
  return data?.[0];
}

async function endRental(
  rentalId: string,
  context: RiderContext,
  early_end_report?: EndRentalBody['early_end_report'],
) {
  return mutations.endRental(
    { ...credentials, rental_id: rentalId, body: { type: 'user', early_end_report } },
    context,
  );
}

test('a rental runs, costs money and ends once', async () => {
  const { id } = await rentUnit('kayak');
  await expect(rentUnit('kayak')).rejects.toMatchObject({ code: 'CONFLICT' });
  await expect(rentUnit('kayak', contextAfter(1, 'theo'))).rejects.toThrow(/^\[HARDWARE_IN_USE\] /);

  // $5 to begin with, $8 for every hour begun, and 7 % tax.
  expect(await readRental(id, contextAfter(50))).toMatchObject({
    status: 'active',
    billing: { total: 1_391 },
  });
  expect(await readRental(id, contextAfter(70))).toMatchObject({ billing: { total: 2_247 } });
  expect(await readRental(id, contextAfter(70, 'theo'))).toBeUndefined();
  await expect(endRental(id, contextAfter(70, 'theo'))).rejects.toMatchObject({
    code: 'NOT_FOUND',
  });

  const before = await queries.getRentalStats(credentials, contextAfter(70));
  await endRental(id, contextAfter(70));
  await expect(endRental(id, contextAfter(71))).rejects.toMatchObject({ code: 'CONFLICT' });

  const receipt = { status: 'completed', duration: 4_200, billing: { total: 2_247 } };
  expect(await readRental(id, contextAfter(500))).toMatchObject(receipt);
  expect(await queries.getRentalStats(credentials, contextAfter(71))).toEqual({
    total_ended_rentals: (before.total_ended_rentals ?? 0) + 1,
  });
});

test.each([
  { report: 'in time', duration_at_report: 200, total: 0 },
  { report: 'too late', duration_at_report: 400, total: 1_391 },
  { report: 'of the start itself', duration_at_report: undefined, total: 0 },
])('a ride of 50 minutes with a report $report costs $total', async ({ total, ...report }) => {
  const { id } = await rentUnit('kayak');
  const { duration_at_report } = report;
  await endRental(id, contextAfter(50), {
    tags: ['failed_to_unlock'],
    photo_urls: [],
    duration_at_report,
  });
  expect(await readRental(id, contextAfter(60))).toMatchObject({ billing: { total } });
});

test('a kayak that was broken before the ride costs nothing', async () => {
  const { id } = await rentUnit('kayak');
  await endRental(id, contextAfter(50));
  const photo = { url: '/image/data/upload-url', category: 'damage_photo_start' } as const;
  await mutations.getEndRentalImageUploadUrlV2(
    { ...credentials, ...photo, rental_id: id },
    contextAfter(50),
  );
  const body = { rental_id: id, category: photo.category, image_id: '' };
  await mutations.confirmDataImage({ ...credentials, body }, contextAfter(50));
  expect(await readRental(id, contextAfter(60))).toMatchObject({ billing: { total: 0 } });
});

test.each([
  { card: 'pm_priya_expiring', refusal: undefined },
  { card: 'pm_priya_expired', refusal: '[expired_card] Your card has expired.' },
  { card: 'pm_priya_prepaid', refusal: '[card_not_supported] Prepaid cards are not accepted.' },
  { card: 'pm_priya_declined', refusal: '[insufficient_funds] Your card was declined.' },
  { card: 'pm_mara_visa', refusal: '[PAYMENT_METHOD_REQUIRED] Please choose a payment method.' },
])('a start paid with $card gets the refusal $refusal', async ({ card, refusal }) => {
  const position = { latitude: 44.4789, longitude: -73.2136 };
  const rateId = world.systems.find(({ name }) => name === 'Merrow City Bikes')?.rates[0]?.gid;
  const choices = { ...position, payment_method_id: card, rate_id: rateId ?? undefined };
  const outcome = rentUnit('axa-lock-v2', contextAfter(0, 'priya'), choices).then(
    () => undefined,
    (error: Error) => error.message,
  );
  expect(await outcome).toBe(refusal);
});

test('a legacy id is refused where a gid belongs', async () => {
  const input = { ...credentials, params: { hardware_id: ['70001'] } };
  await expect(async () => queries.hardware(input, contextAfter(0))).rejects.toThrow(
    '"hardware_id"',
  );
});

test('a membership by e-mail counts once the code from the e-mail was entered', async () => {
  const context = contextAfter(0);
  const email = 'mara@wenlock.example';
  const body = { membership_id: membershipIds.byEmail, user_id: riderIds.mara, email };
  const { data } = await mutations.addUserMembership({ ...credentials, body }, context);
  const verify = async (auth_code = '') =>
    mutations.verifyMembershipEmailCode(
      { ...credentials, userMembershipId: data?.id ?? '', body: { auth_code, email } },
      context,
    );

  await expect(verify('0000')).rejects.toThrow('invalid_value');
  expect(await activeMemberships(context)).toEqual([]);
  await verify(sentCodes(world)[email]);
  expect(await activeMemberships(context)).toEqual(['Wenlock College']);
});

test('a membership that has ended is shown for renewal, but nobody rents with it', async () => {
  const context = contextAfter(0, 'wanda');
  const ended = { user_id: riderIds.wanda, membership_id: membershipIds.seasonal };

  expect(await activeMemberships(context, ended)).toEqual(['Sandbar Summer']);
  expect(await activeMemberships(context)).not.toContain('Sandbar Summer');
});

async function activeMemberships(context: RiderContext, more?: object) {
  const query = { limit: 100, status: 'active', ...more } as const;
  const { data } = await queries.userMembership({ ...credentials, query }, context);
  return data?.map(({ membership }) => membership?.name);
}

test('a newcomer signs up with the code from the text message and gets a token', async () => {
  const context = contextAfter(0);
  const device = { deviceId: 'd', deviceType: 1, language: 'en', whiteLabelId: 0 } as const;
  const number = { phone: '802 555 0199', countryCode: '1' };
  const login = async (captchaToken?: string) =>
    mutations.login({ ...device, ...number, captchaToken }, context);

  await expect(login()).rejects.toThrow('not a robot');
  const { message } = await login('passed');
  expect(message).toEqual({ signUp: true, phone: '8025550199', phoneWithCode: '18025550199' });

  const phone = message?.phoneWithCode ?? '';
  const names = { firstName: 'Noor', lastName: 'Vale', email: 'noor@riders.example' };
  await mutations.setUserInfo({ ...device, ...names, phone, countryCode: '+1' }, context);

  const verify = async (smsCode: string) =>
    mutations.smsVerify({ phone, smsCode, language: 'en' }, context);
  await expect(verify('0000')).rejects.toThrow('not correct');
  const token = (await verify(world.smsCodes['8025550199'] ?? '')).message?.token ?? '';
  expect(findSignedInRider(world, phone, token)).toMatchObject(names);
  expect(findSignedInRider(world, phone, 'another token')).toBeUndefined();
});
