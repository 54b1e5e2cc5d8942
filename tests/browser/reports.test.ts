import type { Page } from '@playwright/test';

import type { SandboxClient } from '../../sandbox/SandboxClient';
import { runningRentalId } from '../../sandbox/world/rentals';
import { riderIds } from '../../sandbox/world/riders';
import { breakCamera, giveCamera } from './camera';
import { button, expect, leaveAndComeBack, press, test, waitForToastToPass } from './test';

test.use({ permissions: ['camera', 'geolocation'] });
test.beforeEach(({ page }) => giveCamera(page));

const scooter = runningRentalId('okai-scooter');
const kayak = runningRentalId('kayak');
const scooterCheck = `/startRentalCheck/${scooter}?hardware_type=okai%20scooter`;
const scooterEndButton = (page: Page) =>
  page.getByRole('button', { name: 'End Rental Okai Scooter' });
const total = (page: Page) => page.getByText('Total Amount:').locator('..');

async function report(page: Page, tag: string, note: string) {
  await press(page, 'Take photo', tag);
  await expect(page.getByRole('button', { name: 'Submit' })).toBeDisabled();
  await page.getByLabel('Type more details here... *').fill(note);
  await press(page, 'Submit');
}

async function confirmKayakIsBack(page: Page) {
  for (const name of ['All Items Returned', 'Door is Locked']) {
    await button(page, name).last().click();
  }
}

/** Makes Jonah's scooter one that he has just rented, so that its ride may end without a charge. */
const restartScooterRide = (sandbox: SandboxClient) =>
  sandbox.change('rentals', scooter, { startedAt: new Date(Date.now() - 60_000).toISOString() });

/** Sets the clocks of the phone and the servers forward. */
async function letMinutesPass(minutes: number, page: Page, sandbox: SandboxClient) {
  const later = new Date(Date.now() + minutes * 60_000);
  await sandbox.setClock(later.toISOString());
  await page.clock.setSystemTime(later);
}

test('a cosmetic damage is noted once its photo has arrived, and the ride goes on either way', async ({
  page,
  sandbox,
  signInAs,
}) => {
  await signInAs('Jonah');
  await sandbox.refuse('getEndRentalImageUploadUrlV2');
  for (const message of ['Error uploading photo', 'Damage noted. Enjoy your ride!']) {
    await page.goto(scooterCheck);
    await report(page, 'Cosmetic damage', 'Scratched');
    await expect(page.getByText(message)).toBeVisible();
    await expect(page).toHaveURL(/:\d+\/$/);
  }
});

test('a cosmetic damage is noted without a camera, too', async ({ page, sandbox, signInAs }) => {
  await breakCamera(page);
  await signInAs('Jonah');
  await page.goto(scooterCheck);
  await press(page, 'Try Again', 'Continue Without Photo', 'Cosmetic damage');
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
    await restartScooterRide(sandbox);
    await signInAs('Jonah');
    await page.goto('/');
    await scooterEndButton(page).click();
    if (status !== 200) await sandbox.refuseUploads(status);
    await report(page, 'Failed to Unlock', 'It only beeps');
    await expect(total(page)).toContainText('$0.00');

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
  await restartScooterRide(sandbox);
  await signInAs('Jonah');
  await page.goto('/');
  await scooterEndButton(page).click();
  await press(page, 'Try Again', 'Continue Without Photo', 'Short trip', 'Submit');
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
  await press(page, 'Rent', 'Next', 'Next', 'I Agree', 'I Agree');
  await report(page, 'Unsafe to use', 'A hole');
  await expect(page.getByText('Equipment reported as unsafe. No charge applied.')).toBeVisible();
  await page.goto('/');

  await press(page, 'Safe to Proceed', 'Take photo', 'Confirm');
  await confirmKayakIsBack(page);
  await press(page, 'Take photo', 'Confirm, End');
  await expect(page.getByText(/not charged/i)).toBeVisible();
  const [ending] = await sandbox.calls('endRental');
  expect(ending?.body.early_end_report).toMatchObject({
    tags: ['equipment_condition'],
    description: 'A hole',
  });
  expect(await sandbox.calls('confirmDataImage')).toMatchObject([
    { body: { category: 'start_issue_unsafe_to_use', note: 'A hole' } },
    { body: { category: 'hull_photo_start' } },
  ]);
});

test('a rider who cancels an early end rides on; a report that the server refuses is sent again', async ({
  page,
  sandbox,
  signInAs,
}) => {
  await restartScooterRide(sandbox);
  await signInAs('Jonah');
  await page.goto('/');
  await scooterEndButton(page).click();
  await press(page, 'Take photo');
  await button(page, 'Back').first().click();
  await press(page, 'Retake', 'Back');
  await expect(page).toHaveURL(/:\d+\/$/);
  expect(await sandbox.calls('endRental')).toEqual([]);

  await scooterEndButton(page).click();
  await sandbox.refuse('endRental', { message: 'Not now' });
  await report(page, 'Failed to Unlock', 'It only beeps');
  await press(page, 'Retry');
  await expect(total(page)).toContainText('$0.00');
});

for (const { when, address, soundHull, screen } of [
  {
    when: 'before the ride',
    address: `/reportIssue/${kayak}?source=startRental`,
    soundHull: 'Safe to Proceed',
    screen: /\/reportIssue\//,
  },
  {
    when: 'at the return',
    address: `/endRental/${kayak}`,
    soundHull: 'No Damage',
    screen: /\/endRental\//,
  },
]) {
  test(`a rider who leaves the camera ${when} is asked about the hull again`, async ({
    page,
    signInAs,
  }) => {
    await signInAs('Jonah');
    await page.goto(address);
    await press(page, 'Report Damage', 'Back', soundHull, 'Back');
    await expect(button(page, soundHull)).toBeVisible();
    await expect(page).toHaveURL(screen);
  });
}

test('a rider tells only once why a ride ends early, even if its end is refused and the app closed', async ({
  page,
  sandbox,
  signInAs,
}) => {
  await restartScooterRide(sandbox);
  await signInAs('Jonah');
  await sandbox.refuse('endRental', { message: 'Not now' });
  await page.goto('/');
  await scooterEndButton(page).click();
  await report(page, 'Failed to Unlock', 'It only beeps');
  await expect(page.getByText('Not now')).toBeVisible();

  await page.goto('/');
  await scooterEndButton(page).click();
  await expect(total(page)).toContainText('$0.00');
  const [first, second] = await sandbox.calls('endRental');
  expect(first?.body.early_end_report?.photo_urls).toHaveLength(1);
  expect(second?.body.early_end_report).toEqual(first?.body.early_end_report);
});

test('a kayak that was photographed broken before the ride stays free after the app was closed', async ({
  page,
  sandbox,
  signInAs,
}) => {
  await signInAs('Jonah');
  await page.goto(`/reportIssue/${kayak}?source=startRental`);
  await press(page, 'Report Damage', 'Take photo', 'Confirm');
  await expect(page.getByRole('button', { name: 'All Items Returned' }).last()).toBeVisible();

  await page.goto('/');
  await page.getByRole('button', { name: /^End Rental Kayak/ }).click();
  await confirmKayakIsBack(page);
  await press(page, 'Take photo', 'Confirm, End');
  await expect(page.getByText('Your last rental was not charged')).toBeVisible();
  expect(await sandbox.calls('confirmDataImage')).toMatchObject([
    { body: { category: 'damage_photo_start' } },
  ]);
});

for (const { action, isFree } of [
  { action: 'goes on', isFree: true },
  { action: 'is opened anew', isFree: false },
]) {
  test(`after a report, a return that ${action} hours later is ${isFree ? 'free' : 'paid'}`, async ({
    page,
    sandbox,
    signInAs,
  }) => {
    await signInAs('Jonah');
    await sandbox.refuse('endRental', { message: 'Not now' });
    await page.goto(scooterCheck);
    await report(page, 'Unsafe to use', 'No brakes');
    await expect(page.getByText('Not now')).toBeVisible();

    await letMinutesPass(180, page, sandbox);
    await (isFree ? press(page, 'Retry') : page.goto(`/endRental/${scooter}`));
    await expect(total(page)).toContainText(isFree ? '$0.00' : /[1-9]/);
    const [, end] = await sandbox.calls('endRental');
    expect(end?.body.early_end_report?.description).toBe(isFree ? 'No brakes' : undefined);
  });
}

test('a return stays free though the hull is checked long after the report', async ({
  page,
  sandbox,
  signInAs,
}) => {
  await sandbox.change('rentals', kayak, { startedAt: new Date().toISOString() });
  await signInAs('Jonah');
  await page.goto('/');
  await page.getByRole('button', { name: /^End Rental Kayak/ }).click();
  await report(page, 'Wrong equipment', 'Too small');
  await expect(page.getByRole('button', { name: 'No Damage' })).toBeVisible();

  // The rider needs this long to get back to the station.
  await letMinutesPass(40, page, sandbox);
  await press(page, 'No Damage', 'Take photo', 'Confirm');
  await confirmKayakIsBack(page);
  await press(page, 'Take photo', 'Confirm, End');
  await expect(total(page)).toContainText('$0.00');
});

for (const isReported of [true, false]) {
  test(`a hole that is photographed long after the start is ${isReported ? 'free if it was reported at once' : 'paid'}`, async ({
    page,
    sandbox,
    signInAs,
  }) => {
    const owed = { rentalGid: kayak, type: 'start', userId: riderIds.jonah, timestamp: Date.now() };
    await page.addInitScript(
      check => localStorage.setItem('pending_damage_report', check),
      JSON.stringify(owed),
    );
    await signInAs('Jonah');
    await page.goto(`/startRentalCheck/${kayak}?hardware_type=kayak`);
    await (isReported ? report(page, 'Unsafe to use', 'A hole') : press(page, 'Back'));
    await expect(page.getByRole('button', { name: 'Report Damage' })).toBeVisible();

    await letMinutesPass(40, page, sandbox);
    await press(page, 'Report Damage', 'Take photo', 'Confirm');
    await page.getByRole('button', { name: 'All Items Returned' }).last().click();
    await expect(page.getByText(/not be charged/i)).toHaveCount(isReported ? 1 : 0);
    await page.getByRole('button', { name: 'Door is Locked' }).last().click();
    await press(page, 'Take photo', 'Confirm, End');
    await expect(total(page)).toContainText(isReported ? '$0.00' : /[1-9]/);
  });
}

test('a rider who rode off without the check at the start is not asked for it hours later', async ({
  page,
  signInAs,
}) => {
  await signInAs('Jonah');
  await page.goto(`/startRentalCheck/${scooter}`);
  await expect(page.getByRole('button', { name: 'Take photo' })).toBeVisible();
  await page.clock.setSystemTime(Date.now() + 3 * 3_600_000);
  await leaveAndComeBack(page);
  await expect(scooterEndButton(page)).toBeVisible();
});

test('a check that is sent hours after the start promises no free ride', async ({
  page,
  sandbox,
  signInAs,
}) => {
  await signInAs('Jonah');
  await page.goto(scooterCheck);
  await press(page, 'Take photo');
  await letMinutesPass(180, page, sandbox);
  await leaveAndComeBack(page);
  await press(page, 'Unsafe to use');
  await page.getByLabel('Type more details here... *').fill('No brakes');
  await press(page, 'Submit');

  await expect(total(page)).toContainText(/[1-9]/);
  await expect(page.getByText(/no charge|not be charged/i)).toHaveCount(0);
  const [end] = await sandbox.calls('endRental');
  expect(end?.body.early_end_report?.duration_at_report).toBeGreaterThan(3 * 3_600 - 60);
});

test.describe('a damage found at the end of a ride', () => {
  const countStoredPhotos = async (sandbox: SandboxClient) => {
    const accepted = (await sandbox.requests()).filter(({ status }) => status === 200);
    const calls = accepted.flatMap(request => request.calls);
    return calls.filter(({ name }) => name === 'confirmDataImage').length;
  };

  test('is sent again at the next start when its photo did not arrive', async ({
    page,
    sandbox,
    signInAs,
  }) => {
    await signInAs('Jonah');
    await page.goto(`/endRental/${kayak}`);
    await press(page, 'Report Damage', 'Take photo', 'Confirm');
    await sandbox.refuse('confirmDataImage');
    await confirmKayakIsBack(page);
    await press(page, 'Take photo', 'Confirm, End');
    await expect(page.getByText('Thank You!')).toBeVisible();
    expect(await countStoredPhotos(sandbox)).toBe(0);
    await page.goto('/');
    await expect.poll(() => countStoredPhotos(sandbox)).toBe(1);
  });

  test('arrives though support ends the rental while its rider describes it', async ({
    page,
    sandbox,
    signInAs,
  }) => {
    await signInAs('Jonah');
    await page.goto(`/endRental/${kayak}`);
    await press(page, 'Report Damage', 'Take photo');
    await sandbox.change('rentals', kayak, { endedAt: new Date().toISOString() });
    const isOver = page.waitForResponse(/[/,]rental[,?]/);
    await leaveAndComeBack(page);
    await isOver;
    await press(page, 'Confirm');
    await expect(page.getByText('Thank You!')).toBeVisible();
    await page.goto('/');
    await expect.poll(() => countStoredPhotos(sandbox)).toBe(1);
  });

  test('can be reported without a camera, and the ride is paid', async ({
    page,
    sandbox,
    signInAs,
  }) => {
    await breakCamera(page);
    await signInAs('Jonah');
    await page.goto(`/endRental/${kayak}`);
    await press(page, 'Report Damage', 'Try Again', 'Continue Without Photo');
    await confirmKayakIsBack(page);
    await press(page, 'Try Again', 'Continue Without Photo');

    await expect(total(page)).toContainText(/[1-9]/);
    const [end] = await sandbox.calls('endRental');
    expect(end?.body).not.toHaveProperty('early_end_report');
    expect(await sandbox.calls('getEndRentalImageUploadUrlV2')).toMatchObject([
      { category: 'damage_photo_end', note: expect.stringContaining('Damage') },
    ]);
  });
});

test('a past ride can be rated for a week, also after the server refused a rating', async ({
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

test('a past ride that cannot be loaded says so, and loads at the next try', async ({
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
