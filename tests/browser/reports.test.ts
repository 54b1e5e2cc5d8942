import type { Page } from '@playwright/test';

import type { SandboxClient } from '../../sandbox/SandboxClient';
import { runningRentalId } from '../../sandbox/world/rentals';
import { riderIds } from '../../sandbox/world/riders';
import { breakCamera, giveCamera } from './camera';
import { expect, leaveAndComeBack, waitForToastToPass, test } from './test';

test.use({ permissions: ['camera', 'geolocation'] });
test.beforeEach(({ page }) => giveCamera(page));

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

async function report(page: Page, tag: string, note: string) {
  await press(page, 'Take photo');
  await press(page, tag);
  await expect(page.getByRole('button', { name: 'Submit' })).toBeDisabled();
  await page.getByLabel('Type more details here... *').fill(note);
  await press(page, 'Submit');
}

test('a cosmetic damage is noted only when its photo has arrived, and keeps nobody', async ({
  page,
  sandbox,
  signInAs,
}) => {
  await signInAs('Jonah');
  const check = `/startRentalCheck/${runningRentalId('okai-scooter')}?hardware_type=okai%20scooter`;
  await sandbox.refuse('getEndRentalImageUploadUrlV2');
  for (const message of ['Error uploading photo', 'Damage noted. Enjoy your ride!']) {
    await page.goto(check);
    await report(page, 'Cosmetic damage', 'Scratched');
    await expect(page.getByText(message)).toBeVisible();
    await expect(page).toHaveURL(/:\d+\/$/);
  }
});

test('a cosmetic damage is noted without a camera, too', async ({ page, sandbox, signInAs }) => {
  await breakCamera(page);
  await signInAs('Jonah');
  const id = runningRentalId('okai-scooter');
  await page.goto(`/startRentalCheck/${id}?hardware_type=okai%20scooter`);
  for (const name of ['Try Again', 'Continue Without Photo', 'Cosmetic damage']) {
    await press(page, name);
  }
  await page.getByLabel('Type more details here... *').fill('Scratched');
  await press(page, 'Submit');
  await expect(page.getByText('Damage noted. Enjoy your ride!')).toBeVisible();
  expect(await sandbox.calls('getEndRentalImageUploadUrlV2')).toMatchObject([
    { category: 'start_issue_cosmetic_damage', note: 'Scratched' },
  ]);
});

for (const { when, status, photos } of [
  { when: 'with its photo', status: 200, photos: 1 },
  { when: 'though storage refuses its photo', status: 403, photos: 0 },
]) {
  test(`a ride that has just begun ends uncharged and with a report, ${when}`, async ({
    page,
    sandbox,
    signInAs,
  }) => {
    const startedAt = new Date(Date.now() - 60_000).toISOString();
    await sandbox.change('rentals', runningRentalId('okai-scooter'), { startedAt });
    await signInAs('Jonah');
    await page.goto('/');
    await page.getByRole('button', { name: 'End Rental Okai Scooter' }).click();
    if (status !== 200) await sandbox.refuseUploads(status);
    await report(page, 'Failed to Unlock', 'It only beeps');
    const total = page.getByText('Total Amount:').locator('..');
    await expect(total).toContainText('$0.00');

    const [ending] = await sandbox.calls('endRental');
    const { photo_urls = [], ...rest } = ending?.body.early_end_report ?? {};
    expect(rest).toMatchObject({ tags: ['failed_to_unlock'], description: 'It only beeps' });
    expect(photo_urls).toHaveLength(photos);
    for (const url of photo_urls) expect((await page.request.get(url)).ok()).toBe(true);
  });
}

test('a camera that does not start keeps nobody from ending a ride that has just begun', async ({
  page,
  sandbox,
  signInAs,
}) => {
  await breakCamera(page);
  const startedAt = new Date(Date.now() - 60_000).toISOString();
  await sandbox.change('rentals', runningRentalId('okai-scooter'), { startedAt });
  await signInAs('Jonah');
  await page.goto('/');
  await page.getByRole('button', { name: 'End Rental Okai Scooter' }).click();
  for (const name of ['Try Again', 'Continue Without Photo', 'Short trip', 'Submit']) {
    await press(page, name);
  }
  await expect(page.getByText('Thank You!')).toBeVisible();
});

test('an unsafe kayak is checked and returned uncharged, also by a rider who closes the app', async ({
  page,
  sandbox,
  signInAs,
}) => {
  // This test covers a whole rental, from its start to its end.
  test.slow();
  await signInAs('Mara');
  await page.goto('/scan?qr_code=kayak');
  for (const name of ['Rent', 'Next', 'Next', 'I Agree', 'I Agree']) await press(page, name);
  await report(page, 'Unsafe to use', 'A hole');
  await expect(page.getByText('Equipment reported as unsafe. No charge applied.')).toBeVisible();
  await page.goto('/');

  for (const name of ['Safe to Proceed', 'Take photo', 'Confirm']) await press(page, name);
  for (const name of ['All Items Returned', 'Door is Locked']) {
    await page.getByRole('button', { name, exact: true }).last().click();
  }
  for (const name of ['Take photo', 'Confirm, End']) await press(page, name);
  await expect(page.getByText(/not charged/i)).toBeVisible();
  const [ending] = await sandbox.calls('endRental');
  expect(ending?.body.early_end_report).toMatchObject({
    tags: ['equipment_condition'],
    description: 'A hole',
  });
});

test('an early end is asked about once, also when it is refused and the app is closed', async ({
  page,
  sandbox,
  signInAs,
}) => {
  const startedAt = new Date(Date.now() - 60_000).toISOString();
  await sandbox.change('rentals', runningRentalId('okai-scooter'), { startedAt });
  const endRide = () => page.getByRole('button', { name: 'End Rental Okai Scooter' }).click();
  await signInAs('Jonah');
  await sandbox.refuse('endRental', { message: 'Not now' });
  await page.goto('/');
  await endRide();
  await report(page, 'Failed to Unlock', 'It only beeps');
  await expect(page.getByText('Not now')).toBeVisible();

  await page.goto('/');
  await endRide();
  await expect(page.getByText('Total Amount:').locator('..')).toContainText('$0.00');
  const [first, second] = await sandbox.calls('endRental');
  expect(first?.body.early_end_report?.photo_urls).toHaveLength(1);
  expect(second?.body.early_end_report).toEqual(first?.body.early_end_report);
});

test('the photo of a kayak that was broken before the ride outlives the app', async ({
  page,
  sandbox,
  signInAs,
}) => {
  await signInAs('Jonah');
  await page.goto(`/reportIssue/${runningRentalId('kayak')}?source=startRental`);
  for (const name of ['Report Damage', 'Take photo', 'Confirm']) await press(page, name);
  await expect(page.getByRole('button', { name: 'All Items Returned' }).last()).toBeVisible();

  await page.goto('/');
  await page.getByRole('button', { name: /^End Rental Kayak/ }).click();
  for (const name of ['All Items Returned', 'Door is Locked']) {
    await page.getByRole('button', { name, exact: true }).last().click();
  }
  for (const name of ['Take photo', 'Confirm, End']) await press(page, name);
  await expect(page.getByText('Your last rental was not charged')).toBeVisible();
  expect(await sandbox.calls('confirmDataImage')).toMatchObject([
    { body: { category: 'damage_photo_start' } },
  ]);
});

for (const { hoursLater, isFree } of [
  { hoursLater: 'goes on', isFree: true },
  { hoursLater: 'is opened anew', isFree: false },
]) {
  test(`after a report, a return that ${hoursLater} hours later is ${isFree ? 'free' : 'paid'}`, async ({
    page,
    sandbox,
    signInAs,
  }) => {
    const scooter = runningRentalId('okai-scooter');
    const later = new Date(Date.now() + 3 * 3_600_000);
    await signInAs('Jonah');
    await sandbox.refuse('endRental', { message: 'Not now' });
    await page.goto(`/startRentalCheck/${scooter}?hardware_type=okai%20scooter`);
    await report(page, 'Unsafe to use', 'No brakes');
    await expect(page.getByText('Not now')).toBeVisible();

    await sandbox.setClock(later.toISOString());
    await page.clock.setSystemTime(later);
    await (isFree ? press(page, 'Retry') : page.goto(`/endRental/${scooter}`));
    const total = page.getByText('Total Amount:').locator('..');
    await expect(total).toContainText(isFree ? '$0.00' : /[1-9]/);
    const [, end] = await sandbox.calls('endRental');
    expect(end?.body.early_end_report?.description).toBe(isFree ? 'No brakes' : undefined);
  });
}

test('a return stays free though the hull is checked long after the report', async ({
  page,
  sandbox,
  signInAs,
}) => {
  const kayak = runningRentalId('kayak');
  await sandbox.change('rentals', kayak, { startedAt: new Date().toISOString() });
  await signInAs('Jonah');
  await page.goto('/');
  await page.getByRole('button', { name: /^End Rental Kayak/ }).click();
  await report(page, 'Wrong equipment', 'Too small');
  await expect(page.getByRole('button', { name: 'No Damage' })).toBeVisible();

  // The rider needs 40 minutes to get back to the station.
  const later = new Date(Date.now() + 40 * 60_000);
  await sandbox.setClock(later.toISOString());
  await page.clock.setSystemTime(later);
  for (const name of ['No Damage', 'Take photo', 'Confirm']) await press(page, name);
  for (const name of ['All Items Returned', 'Door is Locked']) {
    await page.getByRole('button', { name, exact: true }).last().click();
  }
  for (const name of ['Take photo', 'Confirm, End']) await press(page, name);
  await expect(page.getByText('Total Amount:').locator('..')).toContainText('$0.00');
});

for (const isReported of [true, false]) {
  test(`a hole photographed long after the start is ${isReported ? 'free for who reported it at once' : 'paid'}`, async ({
    page,
    sandbox,
    signInAs,
  }) => {
    const rentalGid = runningRentalId('kayak');
    const owed = { rentalGid, type: 'start', userId: riderIds.jonah, timestamp: Date.now() };
    await page.addInitScript(
      check => localStorage.setItem('pending_damage_report', check),
      JSON.stringify(owed),
    );
    await signInAs('Jonah');
    await page.goto(`/startRentalCheck/${rentalGid}?hardware_type=kayak`);
    await (isReported ? report(page, 'Unsafe to use', 'A hole') : press(page, 'Back'));
    await expect(page.getByRole('button', { name: 'Report Damage' })).toBeVisible();

    const later = new Date(Date.now() + 40 * 60_000);
    await sandbox.setClock(later.toISOString());
    await page.clock.setSystemTime(later);
    for (const name of ['Report Damage', 'Take photo', 'Confirm']) await press(page, name);
    await page.getByRole('button', { name: 'All Items Returned' }).last().click();
    await expect(page.getByText(/not be charged/i)).toHaveCount(isReported ? 1 : 0);
    await page.getByRole('button', { name: 'Door is Locked' }).last().click();
    for (const name of ['Take photo', 'Confirm, End']) await press(page, name);
    const total = page.getByText('Total Amount:').locator('..');
    await expect(total).toContainText(isReported ? '$0.00' : /[1-9]/);
  });
}

test('who has ridden off without the check of the start is not asked for it hours later', async ({
  page,
  signInAs,
}) => {
  await signInAs('Jonah');
  await page.goto(`/startRentalCheck/${runningRentalId('okai-scooter')}`);
  await expect(page.getByRole('button', { name: 'Take photo' })).toBeVisible();
  await page.clock.setSystemTime(Date.now() + 3 * 3_600_000);
  await leaveAndComeBack(page);
  await expect(page.getByRole('button', { name: 'End Rental Okai Scooter' })).toBeVisible();
});

test('a check that is sent hours after the start promises nothing', async ({
  page,
  sandbox,
  signInAs,
}) => {
  await signInAs('Jonah');
  const scooter = runningRentalId('okai-scooter');
  await page.goto(`/startRentalCheck/${scooter}?hardware_type=okai%20scooter`);
  await press(page, 'Take photo');
  const later = new Date(Date.now() + 3 * 3_600_000);
  await sandbox.setClock(later.toISOString());
  await page.clock.setSystemTime(later);
  await leaveAndComeBack(page);
  await press(page, 'Unsafe to use');
  await page.getByLabel('Type more details here... *').fill('No brakes');
  await press(page, 'Submit');

  const total = page.getByText('Total Amount:').locator('..');
  await expect(total).toContainText(/[1-9]/);
  await expect(page.getByText(/no charge|not be charged/i)).toHaveCount(0);
  const [end] = await sandbox.calls('endRental');
  expect(end?.body.early_end_report?.duration_at_report).toBeGreaterThan(3 * 3_600 - 60);
});

test.describe('a damage found at the end of a ride', () => {
  const returnKayak = async (page: Page) => {
    for (const name of ['All Items Returned', 'Door is Locked']) {
      await page.getByRole('button', { name, exact: true }).last().click();
    }
  };
  const arrived = async (sandbox: SandboxClient) => {
    const taken = (await sandbox.requests()).filter(({ status }) => status === 200);
    const calls = taken.flatMap(request => request.calls);
    return calls.filter(({ name }) => name === 'confirmDataImage').length;
  };

  test('is sent again at the next start when its photo did not arrive', async ({
    page,
    sandbox,
    signInAs,
  }) => {
    await signInAs('Jonah');
    await page.goto(`/endRental/${runningRentalId('kayak')}`);
    for (const name of ['Report Damage', 'Take photo', 'Confirm']) await press(page, name);
    await sandbox.refuse('confirmDataImage');
    await returnKayak(page);
    for (const name of ['Take photo', 'Confirm, End']) await press(page, name);
    await expect(page.getByText('Thank You!')).toBeVisible();
    expect(await arrived(sandbox)).toBe(0);
    await page.goto('/');
    await expect.poll(() => arrived(sandbox)).toBe(1);
  });

  test('arrives though support ends the rental while its rider describes it', async ({
    page,
    sandbox,
    signInAs,
  }) => {
    const kayak = runningRentalId('kayak');
    await signInAs('Jonah');
    await page.goto(`/endRental/${kayak}`);
    for (const name of ['Report Damage', 'Take photo']) await press(page, name);
    await sandbox.change('rentals', kayak, { endedAt: new Date().toISOString() });
    const isOver = page.waitForResponse(/[/,]rental[,?]/);
    await leaveAndComeBack(page);
    await isOver;
    await press(page, 'Confirm');
    await expect(page.getByText('Thank You!')).toBeVisible();
    await page.goto('/');
    await expect.poll(() => arrived(sandbox)).toBe(1);
  });

  test('is told without a camera, and the ride is paid', async ({ page, sandbox, signInAs }) => {
    await breakCamera(page);
    await signInAs('Jonah');
    await page.goto(`/endRental/${runningRentalId('kayak')}`);
    await press(page, 'Report Damage');
    for (const name of ['Try Again', 'Continue Without Photo']) await press(page, name);
    await returnKayak(page);
    for (const name of ['Try Again', 'Continue Without Photo']) await press(page, name);

    await expect(page.getByText('Total Amount:').locator('..')).toContainText(/[1-9]/);
    const [end] = await sandbox.calls('endRental');
    expect(end?.body).not.toHaveProperty('early_end_report');
    expect(await sandbox.calls('getEndRentalImageUploadUrlV2')).toMatchObject([
      { category: 'damage_photo_end', note: expect.stringContaining('Damage') },
    ]);
  });
});

test('a past ride takes a rating for a week, also after a refusal', async ({
  page,
  sandbox,
  signInAs,
}) => {
  const star = (count: number) => page.getByRole('radio', { name: `${count} / 5` });
  await signInAs('Mara');
  await sandbox.refuse('rentalRating');
  await page.goto('/');
  await page.getByRole('button', { name: /City Bike/ }).click();
  await star(4).click();
  await expect(page.getByText('Failed to update rating')).toBeVisible();
  await star(4).dblclick();
  await waitForToastToPass(page, 'Rating updated successfully');

  await press(page, 'Back');
  await page.getByRole('button', { name: /Kayak/ }).click();
  await expect(star(5)).toBeChecked();
  await expect(star(4)).toBeDisabled();

  await press(page, 'Back');
  await page.getByRole('button', { name: /City Bike/ }).click();
  await expect(star(4)).toBeChecked();
  await page.clock.setSystemTime(Date.now() + 6 * 86_400_000);
  await star(5).click();
  await expect(star(5)).toBeDisabled();
  expect(await sandbox.calls('rentalRating')).toHaveLength(2);
});

test('a past ride that cannot be loaded says so, and comes with another try', async ({
  page,
  sandbox,
  signInAs,
}) => {
  await signInAs('Mara');
  await page.goto('/');
  const ride = page.getByRole('button', { name: /City Bike/ });
  await expect(ride).toBeVisible();
  await sandbox.refuse('rental', { times: 4 });
  await ride.click();
  await page.getByRole('button', { name: 'Try Again' }).click();
  await expect(page.getByText('Thank You!')).toBeVisible();
});
