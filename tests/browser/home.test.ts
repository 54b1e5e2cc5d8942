import type { Page, Route } from '@playwright/test';

import { createWorld } from '../../sandbox/world';
import { riderIds } from '../../sandbox/world/riders';
import { seededUnit } from '../../sandbox/world/units';
import { button, expect, leaveAndComeBack, test } from './test';

const bikeButton = (page: Page) => button(page, `City Bike ${seededUnit('bike-2').number}`);

test('ended rentals load as the rider scrolls, each page once', async ({
  page,
  sandbox,
  signInAs,
}) => {
  await signInAs('Theo');
  await page.goto('/');
  await expect(bikeButton(page)).toBeVisible();
  await expect(page.getByText('Lived (57)')).toBeVisible();

  const pages = async () =>
    (await sandbox.calls('rental')).flatMap(({ cursor }) => cursor ?? []).join();
  await page.mouse.move(200, 400);
  await expect(async () => {
    await page.mouse.wheel(0, 700);
    expect(await pages()).toBe('20,40');
  }).toPass();
  await page.mouse.wheel(0, 9_000);
  await expect(
    page.getByRole('button', { name: /\d{4}, \d+:\d\d [AP]M$/ }).nth(56),
  ).toBeInViewport();
  expect(await pages()).toBe('20,40');
});

test("a home that cannot load its rentals shows the server's reason, and loads at the next try", async ({
  page,
  sandbox,
  signInAs,
}) => {
  await signInAs('Theo');
  await sandbox.refuse('rental', { times: 8, message: 'Please sign in again' });
  await page.goto('/');
  const tryAgain = page.getByRole('button', { name: 'Try Again' });
  await expect(tryAgain).toBeVisible();
  await expect(page.getByText('Please sign in again')).toBeVisible();
  await expect(page.getByText(/Welcome|Living/)).toBeHidden();

  await tryAgain.click();
  await expect(bikeButton(page)).toBeVisible();
});

test('running rentals are shown though the ended ones never load', async ({ page, signInAs }) => {
  await signInAs('Theo');
  await page.route(/completed/, () => {});
  await page.goto('/');
  await expect(bikeButton(page)).toBeVisible();
  // The app still waits for the ended rentals: once it gives up, it offers "Try Again".
  await expect(page.getByRole('button', { name: 'Try Again' })).toBeHidden();
});

test('running rentals are shown though the answer for the ended ones is empty', async ({
  page,
  sandbox,
  signInAs,
}) => {
  await signInAs('Theo');
  // Delays the running rentals, so that the empty answer arrives first.
  await sandbox.delay('rental', 1_000);
  await page.route(/completed/, route => route.fulfill({ json: [{ result: {} }] }));
  await page.goto('/');
  await expect(bikeButton(page)).toBeVisible();
});

test('a new rider is shown how renting works', async ({ page, signInAs }) => {
  await signInAs('Ines');
  await page.goto('/');
  await page.getByRole('radio', { name: 'Kayaks' }).click();
  await page.getByRole('button', { name: '(3/3)' }).click();
  await expect(page.getByText('Return and Be on Your Way')).toBeVisible();
  await page.getByRole('radio', { name: 'Lawn games' }).click();
  await expect(page.getByText('Scan a qr code for pricing and how to get playing.')).toBeVisible();
});

test('the home asks for the location until it may record a ride, and goes on recording while the server fails', async ({
  page,
  phone,
  sandbox,
  signInAs,
}) => {
  const isTracking = () => phone.do(it => it.state.tracking.enabled);
  await signInAs('Theo');
  await phone.setUp({ permissions: { location: 'blocked' } });
  await page.goto('/');
  await page.getByRole('button', { name: 'Cancel' }).click();
  await bikeButton(page).click();
  await button(page, 'Back').click();
  const openSettings = page.getByRole('button', { name: 'Open Settings' });
  async function allowLocation() {
    await openSettings.click();
    await phone.do(it => {
      it.script({ permissions: { location: 'granted' } });
      it.returnToApp();
    });
    await expect.poll(isTracking).toBe(true);
    await expect(openSettings).toBeHidden();
  }
  await allowLocation();

  // During the ride, the rider takes the permission back.
  await phone.do(it => {
    it.script({ permissions: { location: 'blocked' } });
    it.returnToApp();
  });
  await allowLocation();

  // Without the system's settings, nobody knows whether the recording is required: it goes on.
  await sandbox.refuse('getSystem', { times: 20 });
  let refusals = 0;
  page.on('response', answer => {
    if (answer.url().includes('getSystem')) refusals += 1;
  });
  await page.reload();
  // After four refusals, the app gives up until the rider comes back.
  await expect(async () => {
    await leaveAndComeBack(page);
    expect(refusals).toBeGreaterThan(4);
  }).toPass();
  expect(await isTracking()).toBe(true);
});

test('the home stops recording after a ride that ended while the app was closed', async ({
  page,
  phone,
  signInAs,
}) => {
  await phone.setUp({ tracking: { enabled: true, config: {}, fixes: [] } });
  await signInAs('Mara');
  await page.goto('/');
  await expect.poll(() => phone.do(it => it.state.tracking.enabled)).toBe(false);
});

test('a rider who left the home for the scanner is asked for a rating when back', async ({
  page,
  phone,
  sandbox,
  signInAs,
}) => {
  await signInAs('Theo');
  const running = createWorld(new Date()).rentals.find(
    ({ riderId, endedAt }) => riderId === riderIds.theo && !endedAt,
  );
  await sandbox.change('rentals', running?.id ?? '', { endedAt: new Date().toISOString() });
  await page.addInitScript(() => localStorage.setItem('app_opened_count', '9'));
  // The home gets its active and its ended rentals only after the rider has left it.
  const waitForScanner = async (route: Route) => {
    await page.waitForURL(/scan/);
    await route.continue();
  };
  await page.route(/[/,]rental[,?]/, waitForScanner, { times: 2 });
  await page.goto('/');
  await page.getByRole('tab', { name: 'Scan' }).click();
  await page.waitForFunction(() => localStorage.getItem('last_review_request'));
  const question = page.getByText('Enjoying the app?');
  await expect(question).toBeHidden();
  await page.getByRole('tab', { name: 'Home' }).click();
  await expect(question).toBeVisible();

  // The question stays until the rider closes it, even if another screen opens.
  await phone.do(it => it.openPush({ id: 'M1', data: { route: '/profile' } }));
  await expect(page).toHaveURL(/profile/);
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(question).toBeHidden();
});
