import type { Locator, Page, Route } from '@playwright/test';

import { gid } from '../../sandbox/world/ids';
import { createMemberships, membershipIds } from '../../sandbox/world/memberships';
import { runningRentalId } from '../../sandbox/world/rentals';
import { riderIds } from '../../sandbox/world/riders';
import { systemGids } from '../../sandbox/world/systemGids';
import { freeUnitGid, type KindCode } from '../../sandbox/world/units';
import { createVoucher } from '../../sandbox/world/vouchers';
import { button, expect, leaveAndComeBack, press, pressAsSoonAsShown, test } from './test';

async function openUnit(page: Page, kind: KindCode) {
  await page.goto(`/hardware/${freeUnitGid(kind)}`);
  await expect(button(page, 'Rent')).toBeVisible();
  // When this line disappears, everything below it moves, so that a click could miss its button.
  await expect(page.getByText('Loading memberships...')).toBeHidden();
}

/** Marks tutorials and terms as read, so that "Rent" starts a rental at once. */
const skipTutorialAndTerms = (page: Page, ...systems: string[]) =>
  page.addInitScript(gids => {
    localStorage.setItem('viewedTutorials', gids);
    localStorage.setItem('agreedTos', gids);
  }, JSON.stringify(systems));

/** Presses "Rent" for a kayak, skips its tutorial and waits for its terms. */
async function openKayakTerms(page: Page) {
  await openUnit(page, 'kayak');
  await press(page, 'Rent', 'Skip', 'I Agree');
  await expect(page.getByText('Kayaking has risks, User assumes all risks.')).toBeVisible();
}

async function typeVoucher(page: Page, code: string) {
  await page.getByRole('checkbox', { name: 'Add voucher' }).click();
  await page.getByPlaceholder('Enter voucher or gift code here').fill(code);
}

/** The phone loses the connection during the next call, but the server carries it out. */
const loseConnectionDuring = (page: Page, procedure: string) =>
  page.route(
    ({ pathname }) => pathname.endsWith(`/${procedure}`),
    async route => {
      const answer = route.fetch();
      await route.abort();
      await answer;
    },
    { times: 1 },
  );

test('a return time can be chosen in two goes, and a double tap confirms it without renting', async ({
  page,
  sandbox,
  signInAs,
}) => {
  // On a screen of this size, "Rent" appears where the button "Confirm Date" was.
  await page.setViewportSize({ width: 360, height: 592 });
  await sandbox.change('systems', systemGids.kayaks, { operating_hours: true });
  await signInAs('Theo');
  await skipTutorialAndTerms(page, systemGids.kayaks);
  await openUnit(page, 'kayak');
  const card = button(page, 'Return today. Max rental: 4 hours');
  await card.click();
  // Screen readers do not reach a button in a button.
  await expect(page.locator('button button')).toHaveCount(0);
  await press(page, 'Next month', 'Pick Return Time', 'Close');
  await card.click();
  await page.getByRole('radio', { name: 'PM' }).click();
  await expect(button(page, 'Previous month')).toBeEnabled();
  await page.getByRole('button', { name: / 15$/ }).click();
  await button(page, 'Confirm Date').dblclick({ delay: 100 });
  await expect(page.getByText(/^Return by .* by 12 PM/)).toBeVisible();
  await button(page, 'Rent').click();
  await expect.poll(() => sandbox.calls('startRental')).toHaveLength(1);
});

test('a new rider passes tutorial and terms to one rental, however often they tap or reload', async ({
  page,
  sandbox,
  signInAs,
}) => {
  await sandbox.hang('unlockOldHardware');
  await signInAs('Mara');
  await page.goto('/scan?qr_code=kayak');
  await button(page, 'Rent').dblclick();
  await expect(page.getByText('Tutorial 1/3')).toBeVisible();
  await button(page, 'Next').click();
  await expect(page.getByText('Tutorial 2/3')).toBeVisible();
  await Promise.all([pressAsSoonAsShown(page, 'I Agree'), button(page, 'Next').click()]);
  await button(page, 'Previous').click();
  await expect(page.getByText('Tutorial 2/3')).toBeVisible();
  await button(page, 'Next').click();
  await button(page, 'I Agree').dblclick();
  await expect(page.getByText('Kayaking has risks, User assumes all risks.')).toBeVisible();
  await button(page, 'I Agree').dblclick();

  await expect(page).toHaveURL(/\/startRental/);
  await expect.poll(() => sandbox.calls('startRental')).toHaveLength(1);
  expect(await sandbox.calls('acceptTerms')).toHaveLength(1);

  await page.reload();
  await expect(page).toHaveURL(/\/rentalDetails\/active\//);
  expect(await sandbox.calls('startRental')).toHaveLength(1);
});

test('terms can be agreed to once a screen reader has come to their last words', async ({
  page,
  sandbox,
  signInAs,
}) => {
  await sandbox.answer('systemTos', '<p>Ride with care.</p>'.repeat(60), 5);
  await signInAs('Mara');
  await openUnit(page, 'cornhole');
  await button(page, 'Rent').click();
  const terms = page.frameLocator('iframe');
  const read = (part: Locator) => part.evaluate(it => it.scrollIntoView({ block: 'nearest' }));
  await read(terms.getByText('Ride with care.').last());
  await expect(button(page, 'I Agree')).toBeDisabled();
  await read(terms.getByLabel('End of the agreement'));
  await expect(button(page, 'I Agree')).toBeEnabled();
});

test('a picture that never comes holds up no rental', async ({ page, sandbox, signInAs }) => {
  await sandbox.hang('stationGallery', 10);
  await signInAs('Mara');
  await openUnit(page, 'omni-obl2');
  await expect.poll(() => sandbox.calls('stationGallery')).toHaveLength(1);
  await expect(button(page, 'Visa 4242')).toBeVisible();
  await button(page, 'Select a rate').click();
  await page.getByRole('radio').filter({ hasText: 'Pay as you go' }).click();
  await button(page, 'Rent').click();
  await expect(page.getByText('Tutorial 1/')).toBeVisible();
});

test('a tutorial and an offer that cannot be loaded hold up no rental', async ({
  page,
  sandbox,
  signInAs,
}) => {
  await sandbox.refuse('tutorialByHardware', { times: 4 });
  await sandbox.refuse('membership', { times: 4 });
  await signInAs('Mara');
  await skipTutorialAndTerms(page, systemGids.kayaks);
  await openUnit(page, 'kayak');
  await button(page, 'Rent').click();
  await expect.poll(() => sandbox.calls('startRental')).toHaveLength(1);
});

test('who reads the tutorial before renting finds the choices as they were', async ({
  page,
  signInAs,
}) => {
  await signInAs('Mara');
  // As if the app had been closed while the rider read the terms of an earlier start.
  await page.addInitScript(
    mark => localStorage.setItem(mark, 'pending'),
    `system_${systemGids.kayaks}`,
  );
  await page.goto(`/hardware/${freeUnitGid('kayak')}?voucher_id=${gid('coupon', 1)}`);
  await page.getByText('Tutorials').click();
  await button(page, 'Skip').click();
  await expect(page.getByText('PADDLE20')).toBeVisible();
});

test('a double tap on "I Disagree" leads back to the unit, and asks for nothing there', async ({
  page,
  signInAs,
}) => {
  await signInAs('Mara');
  await openKayakTerms(page);
  await button(page, 'I Disagree').dblclick({ delay: 100 });
  await button(page, 'Rent').click({ trial: true });
});

test('a rider who disagrees while "I Agree" is being sent starts nothing, and can rent again at once', async ({
  page,
  sandbox,
  signInAs,
}) => {
  await signInAs('Mara');
  await openKayakTerms(page);
  const disagreeAndRentAgain = async (route: Route) => {
    await press(page, 'I Disagree', 'Rent');
    await route.continue();
  };
  await page.route(/acceptTerms/, disagreeAndRentAgain, { times: 1 });
  const lateAnswer = page.waitForResponse(/acceptTerms/);
  await button(page, 'I Agree').click();
  await lateAnswer;

  await button(page, 'I Agree').click();
  await expect.poll(() => sandbox.calls('startRental')).toHaveLength(1);
  expect(await sandbox.calls('acceptTerms')).toHaveLength(2);
});

test('a quick "Rent" pays with the card chosen last, and waits for a voucher that is being checked', async ({
  page,
  sandbox,
  signInAs,
}) => {
  await signInAs('Mara');
  await skipTutorialAndTerms(page, systemGids.bikes);
  await sandbox.change('systems', systemGids.bikes, { rates: [] });
  await openUnit(page, 'kingmeter-bike');
  await page.getByText('4242').click();
  await button(page, 'Mastercard •••• 5454').click();
  await expect(button(page, 'Mastercard 5454')).toBeVisible();

  await openUnit(page, 'kingmeter-bike');
  await typeVoucher(page, 'HELLO');
  // Clicks "Rent" before the answer, because a toast slides over the button after it.
  await page.route(/applyUserCoupon/, async route => {
    await button(page, 'Rent').click();
    await route.continue();
  });
  await button(page, 'Apply').click();
  await expect.poll(() => sandbox.calls('startRental')).toHaveLength(1);
  const [start] = await sandbox.calls('startRental');
  expect(start?.body).toMatchObject({
    coupon_id: expect.any(String),
    payment_method_id: expect.stringContaining('debit'),
  });
  // Not with `await expect`, which would wait until the toast "Voucher Applied" goes by itself.
  expect(await page.getByRole('alert').isVisible()).toBe(false);
});

test('each check stops the rider with its reason, and lets them on once it is mended', async ({
  page,
  phone,
  sandbox,
  signInAs,
}) => {
  await phone.setUp({ permissions: { location: 'blocked', bluetoothScan: 'blocked' } });
  await signInAs('Priya');
  await openUnit(page, 'omni-obl2');

  await button(page, 'Rent').click();
  await expect(page.getByText('Please select a rate before starting the rental')).toBeVisible();
  await page.getByRole('radio').filter({ hasText: 'Pay as you go' }).click();

  await button(page, 'Rent').click();
  await expect(page.getByText('Location Access Needed')).toBeVisible();
  await button(page, 'Cancel').click();
  await expect(page.getByText('Location Access Needed')).toBeHidden();
  await phone.do(it => it.script({ permissions: { location: 'granted' } }));

  await button(page, 'Rent').click();
  await expect(page.getByText('Bluetooth Permission Required')).toBeVisible();
  await button(page, 'Cancel').click();
  await expect(page.getByText('Bluetooth Permission Required')).toBeHidden();
  await phone.do(it => it.script({ permissions: { bluetoothScan: 'granted' } }));

  await button(page, 'Rent').click();
  await expect(page.getByText('Prepaid cards are not accepted.')).toBeVisible();
  await press(page, 'Use Different Card', 'Visa •••• 9012');

  await press(page, 'Rent', 'Skip');
  await sandbox.refuse('acceptTerms', { message: 'The server is resting' });
  await button(page, 'I Agree').click();

  await expect(page.getByText('Read the full agreement to continue')).toBeVisible();
  await expect(button(page, 'I Agree')).toBeDisabled();
  await page.frameLocator('iframe').getByText('costs what it is worth').scrollIntoViewIfNeeded();
  await page.mouse.move(195, 400);
  await page.mouse.wheel(0, 5_000);
  await button(page, 'I Agree').click();
  await expect(page.getByText('The server is resting')).toBeVisible();
  await button(page, 'I Agree').click();

  await expect.poll(() => sandbox.calls('startRental')).toHaveLength(1);
  const [start] = await sandbox.calls('startRental');
  expect(start?.body).toMatchObject({
    payment_method_id: 'pm_priya_expiring',
    rate_id: expect.any(String),
    latitude: expect.any(Number),
  });
});

test('the membership that a rider joins on the way is paid once, at the price that was shown', async ({
  page,
  sandbox,
  signInAs,
}) => {
  const prices = [{ id: gid('price', 1), price: 129, interval: 365 * 86_400 }];
  await sandbox.change('memberships', membershipIds.vexo, { prices });
  await signInAs('Mara');
  await openUnit(page, 'cornhole');
  await expect(page.getByText('$129.00 / 1 year')).toBeVisible();
  await page.getByRole('link', { name: 'Learn More' }).click();
  // The first press closes this page, and the second must not reach the button that pays below it.
  await button(page, 'Rent & Subscribe').dblclick();
  await expect(page.getByText('✓ Joined')).toBeVisible();

  await sandbox.refuse('membershipActions');
  await button(page, 'Rent & Subscribe').click();
  await expect(page.getByText('Membership Payment Failed')).toBeVisible();

  await sandbox.delay('membershipActions', 1_000);
  await loseConnectionDuring(page, 'membershipActions');
  await sandbox.refuse('startRental', { message: '[HARDWARE_OFFLINE] The game is asleep' });
  await button(page, 'Rent & Subscribe').click();
  await expect(
    page.getByText(/The game is asleep\s+The membership has been purchased/),
  ).toBeVisible();
  expect(await sandbox.calls('membershipActions')).toHaveLength(2);
  expect((await sandbox.calls('startRental'))[0]?.body.perk_id).toBeTruthy();
});

test('a membership costs what was shown at "Rent", also if its prices change during the terms', async ({
  page,
  sandbox,
  signInAs,
}) => {
  const yearly = { id: gid('price', 1), price: 99, interval: 365 * 86_400 };
  const monthly = { id: gid('price', 2), price: 12.5, interval: 30 * 86_400 };
  await sandbox.change('memberships', membershipIds.vexo, { prices: [yearly, monthly] });
  await signInAs('Mara');
  await openUnit(page, 'kayak');
  await press(page, '+ Join', 'Rent & Subscribe', 'Skip', 'I Agree');
  await expect(page.getByText('Kayaking has risks, User assumes all risks.')).toBeVisible();

  await sandbox.change('memberships', membershipIds.vexo, { prices: [monthly, yearly] });
  const isNewHere = page.waitForResponse(/[/,]membership[,?]/);
  await leaveAndComeBack(page);
  await isNewHere;
  await button(page, 'I Agree').click();
  await expect.poll(() => sandbox.calls('membershipActions')).toHaveLength(1);
  const [purchase] = await sandbox.calls('membershipActions');
  expect(purchase?.body.membership_price_id).toBe(yearly.id);
});

for (const { renewal, canceled_on, shown } of [
  { renewal: 'was cancelled', canceled_on: '2026-01-01T00:00:00.000Z', shown: '+ Join' },
  { renewal: 'waits for its payment', canceled_on: undefined, shown: 'Pending' },
]) {
  test(`a link sells no membership to a rider whose renewal ${renewal}`, async ({
    page,
    sandbox,
    signInAs,
  }) => {
    const paidUntil = new Date(Date.now() - 86_400_000).toISOString();
    await sandbox.change('heldMemberships', gid('userMembership', 1), { paidUntil, canceled_on });
    await signInAs('Theo');
    await skipTutorialAndTerms(page, systemGids.kayaks);
    await page.goto(`/hardware/${freeUnitGid('kayak')}?membership_id=${membershipIds.vexo}`);
    await expect(page.getByText(shown)).toBeVisible();
    await button(page, 'Rent').click();
    await expect.poll(() => sandbox.calls('startRental')).toHaveLength(1);
    expect(await sandbox.calls('membershipActions')).toEqual([]);
  });
}

test('nobody pays for a membership when somebody else has just taken the unit', async ({
  page,
  sandbox,
  signInAs,
}) => {
  await signInAs('Mara');
  await openUnit(page, 'cornhole');
  await button(page, '+ Join').dblclick();
  await sandbox.change('rentals', runningRentalId('kayak'), { unitGid: freeUnitGid('cornhole') });
  await button(page, 'Rent & Subscribe').click();
  await expect(page.getByText('Currently in Use')).toBeVisible();
  expect(await sandbox.calls('membershipActions')).toEqual([]);
});

test('a rider who leaves twice while a first payment hangs does not pay again', async ({
  page,
  sandbox,
  signInAs,
}) => {
  const comeBack = (id: string) =>
    page.evaluate(message => window.simulatedPhone?.openPush(message), {
      id,
      data: { route: `/hardware/${freeUnitGid('cornhole')}` },
    });
  await signInAs('Mara');
  await sandbox.refuse('membershipActions');
  const firstPayment = new Promise<Route>(resolve => {
    void page.route(/membershipActions/, resolve, { times: 1 });
  });
  await openUnit(page, 'cornhole');
  await press(page, '+ Join', 'Rent & Subscribe');
  const payment = await firstPayment;
  await press(page, 'Back');

  await comeBack('M1');
  await press(page, '+ Join');
  const lastCheck = page.waitForResponse(/userMembership.*limit%22%3A1%2C/);
  await press(page, 'Rent & Subscribe');
  await lastCheck;
  await press(page, 'Back');
  await payment.abort();

  await comeBack('M2');
  await press(page, '+ Join', 'Rent & Subscribe');
  await expect(page.getByText('Membership Payment Failed')).toBeVisible();
});

test('a rental whose start lost its answer goes on', async ({ page, sandbox, signInAs }) => {
  await signInAs('Mara');
  await skipTutorialAndTerms(page, systemGids.kayaks);
  await openUnit(page, 'kayak');
  await sandbox.delay('startRental', 1_000);
  await loseConnectionDuring(page, 'startRental');
  await button(page, 'Rent').click();
  await expect(page).toHaveURL(/startRentalCheck/);
});

test('a unit that another phone of the same account rides stays as it is', async ({
  page,
  sandbox,
  signInAs,
}) => {
  await signInAs('Mara');
  await skipTutorialAndTerms(page, systemGids.kayaks);
  await openUnit(page, 'kayak');
  await sandbox.change('rentals', runningRentalId('kayak'), {
    riderId: riderIds.mara,
    unitGid: freeUnitGid('kayak'),
  });
  await button(page, 'Rent').click();
  await expect(page.getByText(/^A rental has already been started for this/)).toBeVisible();
  expect(await sandbox.calls('unlockOldHardware')).toEqual([]);
});

test('a phone that sleeps on the way to a start rents nothing when it wakes up', async ({
  page,
  phone,
  sandbox,
  signInAs,
}) => {
  await phone.setUp({ positions: [{ latitude: 44.5, longitude: -73.2, afterMs: 5_000 }] });
  await sandbox.change('systems', systemGids.bikes, { rates: [] });
  await signInAs('Mara');
  await skipTutorialAndTerms(page, systemGids.bikes);
  await openUnit(page, 'kingmeter-bike');
  await button(page, 'Rent').click({ trial: true });
  await page.clock.install();
  await button(page, 'Rent').click();
  await page.clock.runFor(1_000);
  await page.clock.fastForward('30:00');
  await expect(button(page, 'Rent')).toBeEnabled();
  expect(await sandbox.calls('startRental')).toEqual([]);
});

test('a lock that may have opened while the phone slept is asked at the return', async ({
  page,
  phone,
  sandbox,
  signInAs,
}) => {
  await phone.setUp({ locks: { unlock: ['silent'] } });
  await sandbox.change('systems', systemGids.bikes, { rates: [] });
  await signInAs('Mara');
  await skipTutorialAndTerms(page, systemGids.bikes);
  await page.clock.install();
  await openUnit(page, 'axa-lock');
  await button(page, 'Rent').click();
  await expect.poll(() => phone.do(it => it.calls('unlock').length)).toBe(1);
  await page.clock.fastForward('03:00');
  await expect(page.getByText('The ring lock is locked')).toBeVisible();
});

test('nobody rents without the voucher that is being checked', async ({
  page,
  sandbox,
  signInAs,
}) => {
  await signInAs('Mara');
  await skipTutorialAndTerms(page, systemGids.kayaks);
  await openUnit(page, 'kayak');
  await sandbox.hang('applyUserCoupon');
  await typeVoucher(page, 'WELCOME');
  await page.clock.install();
  await press(page, 'Apply', 'Rent');
  await expect.poll(() => sandbox.calls('applyUserCoupon')).toHaveLength(1);
  await page.clock.runFor(21_000);
  await expect(page.getByText(/connected to the internet/)).toBeInViewport();
  await expect(button(page, 'Rent')).toBeEnabled();
  expect(await sandbox.calls('startRental')).toEqual([]);
});

test('a rider who reads the terms while a voucher is refused hears of it there', async ({
  page,
  sandbox,
  signInAs,
}) => {
  await signInAs('Mara');
  await openUnit(page, 'kayak');
  await sandbox.refuse('applyUserCoupon', { message: 'No such voucher' });
  await page.route(/applyUserCoupon/, async route => {
    await page.waitForURL(/tos/);
    await route.continue();
  });
  await typeVoucher(page, 'WELCOME');
  await button(page, 'Apply').click();
  await page.getByText('Terms of Service').click();
  await expect(page.getByText('No such voucher')).toBeInViewport();
});

test('a rider whose voucher cannot be found hears of it before paying', async ({
  page,
  sandbox,
  signInAs,
}) => {
  await signInAs('Mara');
  await skipTutorialAndTerms(page, systemGids.kayaks);
  await sandbox.refuse('userCoupons', { message: 'No vouchers today', times: 4 });
  await page.goto(`/hardware/${freeUnitGid('kayak')}?voucher_id=${gid('coupon', 1)}`);
  await button(page, 'Rent').click();
  await expect(page.getByText('No vouchers today')).toBeInViewport();
  expect(await sandbox.calls('startRental')).toEqual([]);
  await button(page, 'Rent').click();
  await expect.poll(() => sandbox.calls('startRental')).toHaveLength(1);
});

test('a rate that the operator has replaced is chosen anew, and nobody rents on it', async ({
  page,
  sandbox,
  signInAs,
}) => {
  const rates = [{ gid: gid('rate', 98) }, { gid: gid('rate', 99) }];
  await signInAs('Mara');
  await skipTutorialAndTerms(page, systemGids.bikes);
  await openUnit(page, 'kingmeter-bike');
  await button(page, 'Select a rate').click();
  await page.getByRole('radio').filter({ hasText: 'Half hour' }).click();
  await sandbox.change('systems', systemGids.bikes, { rates });
  await leaveAndComeBack(page);
  await expect(button(page, 'Select a rate')).toBeVisible();
  await button(page, 'Rent').click();
  await expect(page.getByText('Please select a rate before starting the rental')).toBeVisible();

  await page.getByRole('radio').first().click();
  await sandbox.change('systems', systemGids.bikes, { rates: rates.slice(1) });
  await leaveAndComeBack(page);
  await expect(page.getByText('Choose your rate')).toHaveCount(0);
  await button(page, 'Rent').click();
  await expect
    .poll(() => sandbox.calls('startRental'))
    .toMatchObject([{ body: { rate_id: gid('rate', 99) } }]);
});

test('a membership that ends while its rider reads the terms starts no dearer rental', async ({
  page,
  sandbox,
  signInAs,
}) => {
  await signInAs('Theo');
  await openKayakTerms(page);
  const yesterday = new Date(Date.now() - 86_400_000).toISOString();
  const ended = { paidUntil: yesterday, canceled_on: yesterday };
  await sandbox.change('heldMemberships', gid('userMembership', 1), ended);
  const { length } = await sandbox.calls('userMembership');
  await leaveAndComeBack(page);
  await expect.poll(async () => (await sandbox.calls('userMembership')).length).toBe(length + 2);
  await button(page, 'I Agree').click();

  await expect(page.getByText('You are not currently subscribed')).toBeInViewport();
  expect(await sandbox.calls('startRental')).toEqual([]);
  await button(page, 'Rent').click();
  await expect.poll(() => sandbox.calls('startRental')).toHaveLength(1);
});

for (const { vexo, paidForDays } of [
  { vexo: 'is valid', paidForDays: 1 },
  { vexo: 'waits for its payment', paidForDays: -1 },
]) {
  test(`a rider whose vexo ${vexo} pays with the voucher and the membership that they pick`, async ({
    page,
    sandbox,
    signInAs,
  }) => {
    const voucher = createVoucher(1, 'PADDLE20', 'kayaks', 'percent', 20);
    const ferryCrew = createMemberships().find(({ name }) => name === 'Ferry Crew');
    const paidUntil = new Date(Date.now() + paidForDays * 86_400_000).toISOString();
    await sandbox.change('riders', riderIds.theo, { coupons: [voucher] });
    await sandbox.change('heldMemberships', gid('userMembership', 1), { paidUntil });
    // Without vexo, the newest membership is selected at first: not the one that the rider picks.
    await sandbox.change('heldMemberships', gid('userMembership', 3), {
      membershipId: membershipIds.free,
    });
    await signInAs('Theo');
    await skipTutorialAndTerms(page, systemGids.kayaks);
    await openUnit(page, 'kayak');
    await page.getByRole('checkbox', { name: 'Ferry Crew' }).dblclick();
    for (const name of ['Add voucher', 'PADDLE20']) {
      await page.getByRole('checkbox', { name }).click();
    }
    await button(page, 'Rent').click();
    await expect
      .poll(() => sandbox.calls('startRental'))
      .toMatchObject([{ body: { coupon_id: voucher.gid, perk_id: ferryCrew?.perks[0]?.uuid } }]);
    expect(await sandbox.calls('membershipActions')).toEqual([]);
  });
}

for (const { keys, shown, nextScreen } of [
  { keys: 'do not exist', shown: /you won't be charged/, nextScreen: /\/endRental\// },
  { keys: 'cannot be fetched', shown: 'You have an active rental', nextScreen: '/' },
]) {
  test(`a rider who rents a bike whose lock keys ${keys} can end the rental`, async ({
    page,
    sandbox,
    signInAs,
  }) => {
    // The keys are requested when the unit's screen opens, and again after "Rent".
    if (keys === 'do not exist') await sandbox.answer('unlockBluetooth', null, 2);
    else await sandbox.refuse('unlockBluetooth', { times: 2 });
    await sandbox.change('systems', systemGids.bikes, { rates: [] });
    await signInAs('Mara');
    await skipTutorialAndTerms(page, systemGids.bikes);
    await openUnit(page, 'axa-lock');
    await button(page, 'Rent').click();
    await expect(page.getByText(shown)).toBeVisible();
    await expect(page).toHaveURL(nextScreen);
  });
}

test('a push message leads back to a unit and tells why its start failed', async ({
  page,
  phone,
  signInAs,
}) => {
  const route = `/hardware/${freeUnitGid('kayak')}?error_code=card_declined&error_code=again`;
  await phone.setUp({ startedBy: { id: 'M1', data: { route } } });
  await signInAs('Mara');
  await page.goto('/');
  await expect(page.getByText('Your card ending in 4242 has been declined.')).toBeVisible();
});

test('a unit in use is explained, and "Go Back" leads home', async ({ page, signInAs }) => {
  await signInAs('Mara');
  await page.goto('/scan?qr_code=kayak-in-use');
  await expect(page.getByText('Currently in Use')).toBeVisible();
  await button(page, 'Go Back').click();
  await expect(page).toHaveURL(/\/$/);
});

test('a press on "Go Back" does not rent a unit that has just become free', async ({
  page,
  sandbox,
  signInAs,
}) => {
  await signInAs('Mara');
  await page.goto('/scan?qr_code=cornhole-in-use');
  await page.getByText('Currently in Use').click();
  const endedAt = new Date().toISOString();
  await sandbox.change('rentals', runningRentalId('cornhole'), { endedAt });
  await Promise.all([pressAsSoonAsShown(page, 'Rent'), leaveAndComeBack(page)]);
  // While the rental starts, the button is disabled.
  await expect(button(page, 'Rent')).toBeEnabled();
});

test("a rider who scans the unit that they rent gets that rental's screen", async ({
  page,
  signInAs,
}) => {
  await signInAs('Jonah');
  await page.goto('/scan?qr_code=kayak-in-use');
  await expect(page).toHaveURL(new RegExp(`/rentalDetails/active/${runningRentalId('kayak')}`));
});

test('"Try Again" asks for all that could not be loaded', async ({ page, sandbox, signInAs }) => {
  await sandbox.refuse('getSystem', { message: 'The server is resting', times: 4 });
  await sandbox.refuse('userMembership', { times: 8 });
  await sandbox.refuse('tutorialByHardware', { times: 4 });
  await signInAs('Theo');
  await page.goto(`/hardware/${freeUnitGid('kayak')}`);
  await expect(page.getByText('The server is resting')).toBeVisible();
  await button(page, 'Try Again').click();
  await expect(page.getByRole('checkbox', { name: /Guest Pass/ })).toBeChecked();
  await button(page, 'Rent').click();
  await expect(page.getByText('Tutorial 1/3')).toBeVisible();
});

test.describe('a start that the rider leaves for another unit', () => {
  test.beforeEach(async ({ page, sandbox, signInAs }) => {
    await sandbox.change('rentals', runningRentalId('acton-nexus'), { riderId: riderIds.mara });
    await signInAs('Mara');
    await skipTutorialAndTerms(page, ...Object.values(systemGids));
  });

  const tapMessage = (page: Page, route: string) =>
    page.evaluate(to => window.simulatedPhone?.openPush({ id: to, data: { route: to } }), route);

  /** Returns the scooter that Mara has rented as well. That needs neither a lock nor a photo. */
  async function returnScooter(page: Page) {
    await tapMessage(page, `/endRental/${runningRentalId('acton-nexus')}`);
    await expect(page.getByText('Thank You!')).toBeVisible();
  }

  test("does not touch that unit's lock or the phone's back button", async ({
    page,
    phone,
    sandbox,
  }) => {
    await sandbox.change('systems', systemGids.bikes, { rates: [] });
    await phone.setUp({ locks: { unlock: ['silent', 'good'] } });
    const opened = () => phone.do(it => it.calls('unlock').map(({ args }) => args[0]));
    await page.goto('/scan?qr_code=axa-lock');
    await button(page, 'Rent').click();
    await expect.poll(opened).toHaveLength(1);
    await tapMessage(page, `/hardware/${freeUnitGid('axa-lock-v2')}`);
    await button(page, 'Rent').click({ trial: true });
    expect(await phone.do(it => it.pressBack())).toBe(false);

    await button(page, 'Rent').click();
    const [first] = await opened();
    const areFirst = async () => (await opened()).map(lock => lock === first);
    await expect.poll(areFirst).toEqual([true, false, true]);
  });

  test('tells at home that its lock stayed closed, and costs nothing', async ({
    page,
    phone,
    sandbox,
  }) => {
    await sandbox.change('systems', systemGids.bikes, { rates: [] });
    await phone.setUp({ locks: { unlock: ['refused'] } });
    await page.goto('/scan?qr_code=axa-lock');
    await button(page, 'Rent').click();
    await expect.poll(() => phone.do(it => it.calls('unlock').length)).toBe(1);
    await returnScooter(page);
    // Stored once the last attempt has failed.
    const reports = () => page.evaluate(() => localStorage.getItem('rental_reports'));
    await expect.poll(reports).toContain('noCharge');
    await expect(page.getByText('Unable to unlock')).toHaveCount(0);

    await page.getByRole('radio', { name: '4 / 5' }).click();
    await expect(page.getByText(/^City Bike \d+: Unlock Failed/)).toBeInViewport();
    await page.getByRole('button', { name: /^End Rental/ }).click();
    await expect(page.getByText(/^You will not be charged/)).toBeVisible();
  });

  test('says that its rental runs, though the server answers only then', async ({ page }) => {
    await page.goto('/scan?qr_code=kayak');
    await page.route(/startRental/, async route => {
      await tapMessage(page, '/vexo?qr_code=cornhole');
      await expect(page.getByText('Cornhole').first()).toBeVisible();
      await route.continue();
    });
    await button(page, 'Rent').click();
    await expect(page.getByText(/^Kayak \d+: You have an active rental/)).toBeInViewport();
  });

  test('asks for the check of a kayak once the rider is home', async ({ page }) => {
    await page.goto('/scan?qr_code=kayak');
    await page.route(/unlockOldHardware/, async route => {
      await returnScooter(page);
      await route.continue();
    });
    await button(page, 'Rent').click();
    const owed = () => page.evaluate(() => localStorage.getItem('pending_damage_report'));
    await expect.poll(owed).not.toBeNull();
    await expect(page).toHaveURL(/rentalReceipt/);

    await page.getByRole('radio', { name: '4 / 5' }).click();
    await expect(button(page, 'Safe to Proceed')).toBeVisible();
  });
});
