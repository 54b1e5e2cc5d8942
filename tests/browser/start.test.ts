import type { Page } from '@playwright/test';

import { expect, leaveAndComeBack, test, workbenchUrl } from './test';

const tabs = (page: Page) => page.getByRole('tab');

test('a new phone starts at sign-up', async ({ page }) => {
  await page.goto('/');
  await expect(page).toHaveURL(/\/sign-up$/);
  await expect(page.getByRole('button', { name: 'Continue with SMS' })).toBeVisible();
});

test('a part of the app whose download fails is downloaded again', async ({ page }) => {
  await page.route(/PhoneField/, route => route.abort(), { times: 1 });
  await page.goto('/');
  await expect(page.getByLabel('Insert phone number')).toBeVisible();
});

test('a signed-in rider lands on the dashboard and moves between its tabs', async ({
  page,
  sandbox,
  signInAs,
}) => {
  await signInAs('Mara');
  // Stops the clock, so that the data from the launch does not become stale on a slow machine.
  await page.clock.setFixedTime(new Date());
  await page.goto('/');
  await expect(tabs(page)).toHaveText(['Scan', 'Home', 'Map', 'Account']);

  await page.getByRole('tab', { name: 'Map' }).click();
  await expect(page).toHaveURL(/\/map$/);
  await page.getByRole('tab', { name: 'Home' }).click();
  await expect(page).toHaveURL(/\/$/);
  // Requested during the launch, and not again by the home screen.
  expect(await sandbox.calls('getRentalStats')).toHaveLength(1);
});

test('a signed-in rider gets to the dashboard without a network', async ({
  page,
  baseURL,
  signInAs,
}) => {
  await signInAs('Mara');
  await page.route(
    url => url.origin !== baseURL,
    route => route.abort(),
  );
  await page.goto('/');
  await expect(tabs(page)).toHaveCount(4);
});

test('a version that must be updated stays blocked while the server is silent', async ({
  page,
  sandbox,
  signInAs,
}) => {
  await signInAs('Mara');
  await sandbox.answer('checkVersion', { forceUpgrade: true, recommendUpgrade: false });
  await page.goto('/');
  const store = page.waitForEvent('popup');
  await page.getByText('Update Now').click();
  await expect(await store).toHaveURL(/\/store\/update$/);
  await expect(page.getByText('Update Required')).toBeVisible();

  await sandbox.hang('checkVersion', 10);
  await page.reload();
  await expect(page.getByText('Update Required')).toBeVisible();
});

test('an update that was put off comes back at the next start, not while the app runs', async ({
  page,
  sandbox,
  signInAs,
}) => {
  const update = page.getByText('Update Available');
  await sandbox.answer('checkVersion', { forceUpgrade: false, recommendUpgrade: true }, 3);
  await page.clock.install();
  await signInAs('Mara');
  await page.goto('/');
  await page.getByText('Not Now').click();
  await expect(update).toBeHidden();

  await page.clock.fastForward('12:30:00');
  const repeated = page.waitForResponse(/checkVersion/);
  await leaveAndComeBack(page);
  await (await repeated).finished();
  await page.clock.runFor(1_000);
  await expect(update).toBeHidden();
  await page.reload();
  await expect(update).toBeVisible();
});

for (const path of ['/rentalDetails/active/R1', '/hardware/12', '/vexo?qr_code=kayak']) {
  test(`a signed-out rider who follows a link to ${path} signs up first`, async ({ page }) => {
    await page.goto(path);
    await expect(page).toHaveURL(/\/sign-up$/);
  });
}

test('an unknown address leads to the start', async ({ page }) => {
  await page.goto('/no/such/place');
  await expect(page).toHaveURL(/\/sign-up$/);
});

test('a screen that cannot be drawn leaves one clear text', async ({ page }) => {
  await page.goto(workbenchUrl('/failure'));
  await expect(page.locator('body')).toHaveText('There was a unexpected error.');
});
