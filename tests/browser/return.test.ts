import type { Page } from '@playwright/test';

import type { PhoneScript } from '@/services/phone/simulatedPhone';

import { runningRentalId } from '../../sandbox/world/rentals';
import { systemGids } from '../../sandbox/world/systemGids';
import type { KindCode } from '../../sandbox/world/units';
import { createVoucher } from '../../sandbox/world/vouchers';
import { breakCamera, giveCamera } from './camera';
import { button, expect, leaveAndComeBack, press, test } from './test';

const receipt = (page: Page) => page.getByText('Thank You!');
/** The parameters of a return whose rider has reported that the lock did not open. */
const failedToUnlock = 'bleUnlockFailed=true&earlyEndReported=true&earlyEndTags=failed_to_unlock';

test.beforeEach(async ({ page, context, signInAs }) => {
  await context.grantPermissions(['geolocation', 'camera']);
  await giveCamera(page);
  await signInAs('Jonah');
});

const openReturn = (page: Page, kind: KindCode) => page.goto(`/endRental/${runningRentalId(kind)}`);

test('a locked and photographed bike ends its rental once, and a rating leads home', async ({
  page,
  sandbox,
}) => {
  await openReturn(page, 'axa-lock');
  await expect(page.getByText('The ring lock is locked')).toBeVisible();
  await press(page, 'The cable lock is locked', 'Camera', 'Take photo', 'Cosmetic damage', 'Back');
  await press(page, 'Take photo', 'Cosmetic damage');
  await button(page, 'Confirm, End').dblclick();

  await expect(receipt(page)).toBeVisible();
  expect(await sandbox.calls('endRental')).toHaveLength(1);
  await expect.poll(() => sandbox.calls('confirmEndRentalImageUpload')).toHaveLength(1);
  const [photo] = await sandbox.calls('confirmEndRentalImageUpload');
  expect(photo).toMatchObject({ erp_tag: 'cosmetic_damage' });

  await page.getByRole('radio', { name: '4 / 5' }).click();
  await expect(page).toHaveURL('/');
});

test('a rider whose phone tells only the area learns which switch helps, and returns the bike', async ({
  page,
  phone,
}) => {
  await phone.setUp({
    sharesApproximatePosition: true,
    permissions: { location: 'denied' },
    answers: { location: 'blocked' },
    positions: [{ latitude: 44.6, longitude: -73.2, accuracy: 3_000 }],
  });
  await openReturn(page, 'axa-lock');
  await expect(page.getByText('3. Turn on precise location')).toBeVisible();
  await expect(page.getByText('Your location could not be checked.')).toBeVisible();
  await phone.do(it => {
    it.script({ permissions: { location: 'granted' } });
    it.moveTo({ latitude: 44.478847, longitude: -73.213612 });
    it.returnToApp();
  });
  await button(page, 'Retry').last().click();
  await expect(page.getByText('The ring lock is locked')).toBeVisible();
});

test('a reminder of an open lock goes when its rider is back, and comes again until it closes', async ({
  page,
  phone,
}) => {
  const reminders = () =>
    phone.do(it => it.state.notifications.filter(({ title }) => title.startsWith('Complete your')));
  await phone.setUp({ locks: { lock: ['silent'] } });
  await page.clock.install();
  await openReturn(page, 'axa-lock-v2');
  await expect.poll(() => phone.do(it => it.calls('lock').length)).toBe(1);
  await button(page, 'Back').click();
  await expect.poll(reminders).toHaveLength(1);
  await openReturn(page, 'axa-lock-v2');
  await expect.poll(reminders).toEqual([]);
  await expect.poll(() => phone.do(it => it.calls('lock').length)).toBe(2);
  await page.clock.runFor(30_000);
  await expect.poll(reminders).toHaveLength(1);
  await phone.do(it => it.reportLock('locked_with_plugin_locked'));
  await expect.poll(reminders).toEqual([]);
});

test('who writes to support when the lock closes goes on writing', async ({ page, phone }) => {
  await phone.setUp({ locks: { lock: ['silent'] } });
  await openReturn(page, 'axa-lock-v2');
  await expect.poll(() => phone.do(it => it.calls('lock').length)).toBe(1);
  await button(page, 'Help').click();
  const message = page.frameLocator('iframe').frameLocator('iframe').getByLabel('Your message');
  await message.fill('The lock is');
  await phone.do(it => it.reportLock('locked_with_plugin_locked'));
  await expect(page.getByLabel('Take photo')).toBeAttached();
  await expect(message).toHaveValue('The lock is');
});

for (const isAway of [true, false]) {
  test(`support ends a rental in its rider's chat, which stays${isAway ? ', also while the phone sleeps' : ''}`, async ({
    page,
    phone,
    sandbox,
  }) => {
    await phone.setUp({ locks: { lock: ['silent'] } });
    await openReturn(page, 'axa-lock-v2');
    await button(page, 'Help').click();
    const chat = page.frameLocator('iframe').frameLocator('iframe');
    await expect(chat.getByLabel('Your message')).toBeVisible();
    const endedAt = new Date().toISOString();
    await sandbox.change('rentals', runningRentalId('axa-lock-v2'), { endedAt });
    if (isAway) {
      const isAnswered = page.waitForResponse(/[/,]rental[,?]/);
      await leaveAndComeBack(page);
      await isAnswered;
    }
    await expect(receipt(page)).toBeHidden();
    await button(page, 'Close').click();
    await expect(receipt(page)).toBeVisible();
  });
}

test('a return goes on though the server, and then the phone, cannot tell its location', async ({
  page,
  phone,
  sandbox,
}) => {
  await phone.setUp({ positions: [{ latitude: 44.6, longitude: -73.2, accuracy: 200 }] });
  await sandbox.refuse('GET A /v6/rental/:id/location-check');
  await openReturn(page, 'axa-lock');
  await expect(page.getByText('Your location could not be checked.')).toBeVisible();
  await expect(button(page, 'Continue')).toBeHidden();
  await button(page, 'Retry').last().click();
  await button(page, 'Continue').click();
  await expect(page.getByText('The ring lock is locked')).toBeVisible();
});

test('"Back" on a receipt leads home, not to the ride that was open before', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('button', { name: /^Acton Nexus/ }).click();
  await button(page, 'End Rental').click();
  await expect(receipt(page)).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL('/');
});

test('who cancels a return is on the ride again, one step from home', async ({ page, sandbox }) => {
  await sandbox.refuse('endRental', { message: 'Not now' });
  await page.goto('/');
  await page.getByRole('button', { name: /^Acton Nexus/ }).click();
  await press(page, 'End Rental', 'Cancel', 'Back');
  await expect(page).toHaveURL('/');
});

test('the notification of a rental leads back to its return', async ({ page, phone, sandbox }) => {
  const id = runningRentalId('kayak');
  const endBy = new Date(Date.now() + 3_600_000).toISOString();
  await sandbox.change('rentals', id, { endBy });
  await page.goto('/');
  const notifications = () => phone.do(it => it.state.notifications.map(each => each.id));
  await expect.poll(notifications).toContain(`ongoing-rental-${id}`);
  await page.getByRole('button', { name: /^End Rental Kayak/ }).click();
  await expect(button(page, 'No Damage')).toBeVisible();
  await page.evaluate(it => window.simulatedPhone?.tapNotification(`ongoing-rental-${it}`), id);
  await button(page, 'No Damage').click();
  await expect(page).toHaveURL(new RegExp(`/reportIssue/${id}`));
});

test('a return without a photo ends by itself, and offers to try again', async ({
  page,
  sandbox,
}) => {
  await sandbox.refuse('endRental', { message: 'Not now' });
  await openReturn(page, 'acton-nexus');
  await expect(page.getByText('Not now')).toBeVisible();
  const [refused] = await sandbox.calls('endRental');
  expect(refused).toMatchObject({ body: { latitude: expect.any(Number) } });

  await button(page, 'Retry').click();
  await expect(receipt(page)).toBeVisible();
  // Checked only once, since the toast would soon go by itself.
  expect(await page.getByRole('alert').count()).toBe(0);
});

test('a locker does not open again while its rental ends', async ({ page, phone, sandbox }) => {
  await sandbox.change('systems', systemGids.lockers, { enable_photo_end_rental: false });
  await page.route(/trpc\/endRental/, async route => {
    await page.getByRole('checkbox', { name: 'Lock confirmed.' }).click({ force: true });
    await route.continue();
  });
  await openReturn(page, 'swing');
  await button(page, 'Have you removed all items?').last().click();
  await button(page, 'Lock the lock').last().click();
  await expect(receipt(page)).toBeVisible();
  expect(await phone.do(it => it.calls('unlockVelkaro'))).toHaveLength(1);
});

test('"Back" waits while a rental ends; one that runs on after all is listed again', async ({
  page,
  phone,
  sandbox,
}) => {
  await sandbox.refuse('endRental', { code: 'CONFLICT' });
  await page.goto('/');
  const end = page.getByRole('button', { name: /^End Rental Okai Scooter/ });
  await end.click();
  await expect(page.getByText('Rental is already being processed')).toBeVisible();
  expect(await phone.do(it => it.pressBack())).toBe(true);
  await expect(page).toHaveURL(/rentalReceipt/);
  const news = page.getByRole('alert').filter({ hasText: 'You have an active rental' });
  await expect(news).toContainText('Okai Scooter');
  await expect(end).toBeVisible();
});

test('a receipt shows the final price, or a dash while that cannot be loaded', async ({
  page,
  sandbox,
}) => {
  const total = page.getByText('Total Amount:').locator('..');
  const scooter = runningRentalId('okai-scooter');
  // Only the first check of the location gets an answer: Playwright tries the newest route first.
  await page.route(/location-check/, () => {});
  await page.route(/location-check/, route => route.continue(), { times: 1 });
  await page.route(/trpc\/endRental/, async route => {
    // While the rental ends, the location must not be shown as being checked again.
    await expect(page.getByText('Location confirmed')).toBeVisible();
    await sandbox.refuse('rental', { times: 4 });
    await route.continue();
  });
  await page.goto('/');
  await page.getByRole('button', { name: /^End Rental Okai Scooter/ }).click();
  await expect(total).toContainText('–');

  await page.goto(`/rentalReceipt/${scooter}`);
  await expect(total).toContainText('$');
});

test('a ride that ends while its voucher is being checked costs what the voucher leaves', async ({
  page,
  sandbox,
}) => {
  await sandbox.add('vouchers', createVoucher(60, 'ONUS', 'eBikes', 'percent', 100));
  await page.goto(`/rentalDetails/active/${runningRentalId('acton-nexus')}`);
  await page.getByText('Add voucher').click();
  await page.getByPlaceholder('Enter voucher or gift code here').fill('ONUS');
  await page.route(/applyUserCoupon/, async route => {
    await button(page, 'End Rental').click();
    await route.continue();
  });
  await button(page, 'Apply').click();
  await expect(page.getByText('Total Amount:').locator('..')).toContainText('$0.00');
});

test('a return that cannot be loaded says so, and loads at the next try', async ({
  page,
  sandbox,
}) => {
  await sandbox.refuse('rental', { times: 4 });
  await openReturn(page, 'acton-nexus');
  const notice = page.getByText("We're having some trouble communicating");
  await expect(notice).toBeVisible();
  await button(page, 'Retry').click();
  await expect(receipt(page)).toBeVisible();
});

test('"End Rental" without a network says so', async ({ page, context }) => {
  await page.goto('/');
  const end = page.getByRole('button', { name: /^End Rental Okai Scooter/ });
  await expect(end).toBeVisible();
  await context.setOffline(true);
  await end.click();
  await expect(page.getByText("We're having some trouble communicating")).toBeVisible();
  await expect(button(page, 'Retry')).toBeVisible();
});

for (const { game, pieces } of [
  { game: 'cornhole', pieces: ['Cornhole bags'] },
  { game: 'table-tennis', pieces: ['Racket', 'Ball'] },
  { game: 'bocce-ball', pieces: ['Bocce balls', 'Small bocce ball'] },
  { game: 'disc-golf', pieces: ['Disc', 'Disc bag'] },
  { game: 'volleyball', pieces: ['Volleyball'] },
  { game: 'pickleball', pieces: ['Pickleball rackets', 'Pickleballs'] },
  { game: 'putting', pieces: ['Golf club', 'Golf ball'] },
] as const) {
  test(`${game} is returned once all its pieces are back in the locker`, async ({ page }) => {
    await openReturn(page, game);
    await button(page, 'Open Door').click();
    await expect(page.getByText('Hardware unlocked')).toBeVisible();
    for (const name of pieces) await page.getByRole('checkbox', { name, exact: true }).click();
    await page.getByRole('checkbox', { name: 'Lock the door.' }).click();
    await press(page, 'Camera', 'Take photo', 'Safe to go', 'Confirm, End');
    await expect(receipt(page)).toBeVisible();
  });
}

test("a kayak's hull is photographed before its return goes on", async ({ page, sandbox }) => {
  await openReturn(page, 'kayak');
  await press(page, 'No Damage', 'Take photo', 'Confirm');

  await button(page, 'All Items Returned').last().dblclick();
  await button(page, 'Door is Locked').last().click();
  await press(page, 'Take photo', 'Safe to go', 'Confirm, End');
  await expect(receipt(page)).toBeVisible();
  expect(await sandbox.calls('confirmDataImage')).toMatchObject([
    { body: { category: 'hull_photo_end' } },
  ]);

  const names = (await sandbox.requests()).flatMap(({ calls }) => calls.map(({ name }) => name));
  expect(names.indexOf('getEndRentalImageUploadUrlV2')).toBeLessThan(names.indexOf('endRental'));
});

test('a locker that the server refuses to open takes its kayak at the next try', async ({
  page,
  sandbox,
}) => {
  await sandbox.refuse('unlockOldHardware', { message: 'The locker is stuck' });
  await page.goto(`/endRental/${runningRentalId('kayak')}?damageReportCompleted=true`);
  await button(page, 'Open Locker').click();
  await expect(page.getByText('The locker is stuck')).toBeVisible();
  await button(page, 'Open Locker').click();
  await expect(page.getByText('Hardware unlocked')).toBeVisible();
  await button(page, 'All Items Returned').first().click();
  await expect(button(page, 'Door is Locked').first()).toBeVisible();
});

test('a locker whose door is closed again before the phone knows its place stays closed', async ({
  page,
  phone,
  sandbox,
}) => {
  await sandbox.change('systems', systemGids.kayaks, { use_user_device_gps: true });
  await phone.setUp({ positions: [{ latitude: 44.5, longitude: -73.2, afterMs: 14_000 }] });
  await page.clock.install();
  await page.goto(`/endRental/${runningRentalId('kayak')}?damageReportCompleted=true`);
  await button(page, 'Open Locker').click();
  await button(page, 'All Items Returned').last().click();
  await button(page, 'Door is Locked').last().click();
  await expect(button(page, 'Take photo')).toBeVisible();
  await page.clock.runFor(14_000);
  await button(page, 'Take photo').click();
  await expect(button(page, 'Confirm, End')).toBeVisible();
  expect(await sandbox.calls('unlockOldHardware')).toEqual([]);
});

for (const { camera, presses } of [
  { camera: 'does not start', presses: ['Try Again', 'Continue Without Photo'] },
  { camera: 'is locked by parents', presses: ['Continue Without Photo'] },
]) {
  test(`a camera that ${camera} keeps nobody from returning a kayak`, async ({ page, phone }) => {
    await breakCamera(page);
    const isLocked = camera === 'is locked by parents';
    if (isLocked) await phone.setUp({ permissions: { camera: 'unavailable' } });
    await openReturn(page, 'kayak');
    await press(page, 'No Damage', ...presses);

    await button(page, 'All Items Returned').last().click();
    await button(page, 'Door is Locked').last().click();
    await press(page, ...presses);
    await expect(receipt(page)).toBeVisible();
  });
}

test('the camera is off while a tapped notification shows another page', async ({
  page,
  phone,
}) => {
  await page.goto('/');
  await page.getByRole('button', { name: /^Kayak/ }).click();
  await press(page, 'End Rental', 'No Damage');
  await expect(page.locator('video')).toBeVisible();
  await phone.do(it => it.openPush({ id: 'M1', data: { route: '/legal' } }));
  await expect(page.locator('video')).toHaveCount(0);
  await page.goBack();
  await press(page, 'Take photo');
  await expect(button(page, 'Retake')).toBeVisible();
});

test('a locker opens after Bluetooth was allowed in the settings', async ({ page, phone }) => {
  const bluetooth = { bluetoothConnect: 'blocked', bluetoothScan: 'blocked' } as const;
  await phone.setUp({ permissions: bluetooth });
  await openReturn(page, 't-handle');
  const notice = page.getByText('Bluetooth Permission Required');
  await expect(notice).toBeVisible();

  await phone.do(it =>
    it.script({ permissions: { bluetoothConnect: 'granted', bluetoothScan: 'granted' } }),
  );
  await leaveAndComeBack(page);
  await expect(notice).toBeHidden();
  await expect(page.getByText('Lock confirmed.')).toBeVisible();
});

test('a cable that was plugged in while the phone slept is found when it wakes', async ({
  page,
  phone,
}) => {
  const says = (value: string) => [[{ afterMs: 100, value }]];
  await phone.setUp({
    locks: { lock: says('locked'), connectAndGetState: says('locked_with_plugin_locked') },
  });
  await openReturn(page, 'axa-lock-v2');
  await expect(page.getByText('The ring lock is locked')).toBeVisible();
  await phone.do(it => it.returnToApp());
  // Too soon for the check that comes every 20 seconds.
  await expect(button(page, 'Take photo')).toBeVisible({ timeout: 15_000 });
});

test('nobody can go on from an Omni lock that still opens', async ({ page, phone }) => {
  await phone.setUp({ locks: { unlockOmni: ['silent'] } });
  await openReturn(page, 'omni-obl2');
  await expect(button(page, 'Open Lock')).toBeDisabled();
  await phone.do(it => it.reportLock('unlocked'));
  await expect(button(page, 'Take photo')).toBeVisible();
});

test('"Back" from the end photo of an Omni bike leads to its steps, which stay', async ({
  page,
  phone,
}) => {
  await openReturn(page, 'omni-obl2');
  await expect(button(page, 'Take photo')).toBeVisible();
  await button(page, 'Back').click();
  const closed = button(page, 'Ring Lock is Locked').last();
  await expect(closed).toBeVisible();
  // The lock reports again that it is closed.
  await phone.do(it => it.reportLock('locked'));
  await closed.click();
  await expect(button(page, 'Take photo')).toBeVisible();
});

test('a phone that wakes up and still calls itself offline returns its bike', async ({ page }) => {
  await page.addInitScript(() => {
    Object.defineProperty(Navigator.prototype, 'onLine', { get: () => false });
  });
  await openReturn(page, 'axa-lock');
  await expect(page.getByText('The ring lock is locked')).toBeVisible();
});

test('a bike that opens just after it was given up has to be locked', async ({ page, phone }) => {
  await page.goto(`/endRental/${runningRentalId('axa-lock')}?bleUnlockFailed=true`);
  await expect(button(page, 'Take photo')).toBeVisible();
  await phone.do(it => it.reportLock('unlocked'));
  await expect(page.getByText('The ring lock is locked')).toBeVisible();
  expect(await phone.do(it => it.calls('lock').length)).toBe(1);
});

test('a bike that may have opened after all is locked when its rider comes back', async ({
  page,
  phone,
  sandbox,
}) => {
  await page.goto(`/endRental/${runningRentalId('axa-lock')}?${failedToUnlock}`);
  await expect(button(page, 'Take photo')).toBeVisible();
  await page.clock.setSystemTime(Date.now() + 3_600_000);
  await phone.do(it => it.returnToApp());

  await press(page, 'Camera', 'Take photo', 'Confirm, End');
  await expect(receipt(page)).toBeVisible();
  expect(await phone.do(it => it.calls('lock').length)).toBe(1);
  const [end] = await sandbox.calls('endRental');
  expect(end?.body.early_end_report).toMatchObject({ tags: ['failed_to_unlock'] });
});

/** A rider whose bike never opened has left without it. */
const farAway: PhoneScript = { positions: [{ latitude: 0, longitude: 0 }] };
const withoutLocation: PhoneScript = {
  permissions: { location: 'denied' },
  answers: { location: 'denied' },
};

for (const { lock, answer, rider, isFree } of [
  { lock: 'answers later', answer: 'good', rider: {}, isFree: false },
  { lock: 'is dead', answer: 'silent', rider: farAway, isFree: true },
  { lock: 'keeps refusing', answer: 'refused', rider: withoutLocation, isFree: true },
] as const) {
  const cost = isFree ? 'free' : 'paid';
  test(`a ride whose lock failed once and ${lock} is ${cost}`, async ({ page, phone, sandbox }) => {
    const id = runningRentalId('axa-lock');
    // As if the app had been closed before the lock answered the next attempt.
    await page.addInitScript(
      kept => localStorage.setItem('rental_reports', kept),
      JSON.stringify({ [id]: { bleUnlockFailed: true } }),
    );
    await sandbox.change('systems', systemGids.bikes, { enable_photo_end_rental: false });
    await phone.setUp({ locks: { lock: [answer] }, ...rider });
    await page.clock.install();
    await openReturn(page, 'axa-lock');
    if (answer === 'refused') await button(page, 'Retry').click();
    for (const attempt of answer === 'silent' ? [1, 2] : []) {
      await expect.poll(() => phone.do(it => it.calls('lock').length)).toBe(attempt);
      await page.clock.runFor(25_000);
    }
    await expect.poll(() => sandbox.calls('endRental')).toHaveLength(1);
    const [end] = await sandbox.calls('endRental');
    expect(end?.body.early_end_report?.tags).toEqual(isFree ? ['failed_to_unlock'] : undefined);
  });
}

test('a locker that never opened is asked once more before a later return', async ({
  page,
  phone,
  sandbox,
}) => {
  const address = `/endRental/${runningRentalId('t-handle')}`;
  await sandbox.refuse('endRental', { message: 'Not now', times: 2 });
  await page.goto(`${address}?${failedToUnlock}`);
  await expect(page.getByText('Not now')).toBeVisible();

  await phone.do(it => it.planLock('unlockVelkaro', 'refused'));
  await page.goto(address);
  await expect.poll(() => sandbox.calls('endRental')).toHaveLength(2);

  // The locker works again, so the rider's things may be in it.
  await phone.do(it => it.reset());
  await page.goto(address);
  for (const name of ['Have you removed all items?', 'Lock the lock']) {
    await button(page, name).last().click();
  }
  await press(page, 'Camera', 'Take photo', 'Confirm, End');
  await expect(receipt(page)).toBeVisible();
  const reports = (await sandbox.calls('endRental')).map(({ body }) => body.early_end_report?.tags);
  expect(reports).toEqual(Array(3).fill(['failed_to_unlock']));
});
