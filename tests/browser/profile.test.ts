import type { Page } from '@playwright/test';

import { riderIds } from '../../sandbox/world/riders';
import { button, expect, press, test, waitForToastToPass } from './test';

const readStorage = (page: Page, key: string) => page.evaluate(it => localStorage.getItem(it), key);

test('a rider adds, chooses and removes cards', async ({ page, sandbox, signInAs }) => {
  await signInAs('Jonah');
  await page.goto('/profile');
  await press(page, 'Payment Options', 'Delete Amex •••• 0005');
  await expect(page.getByText('You must keep at least one payment method on file.')).toBeVisible();

  await button(page, 'Add Card').click();
  await page.getByText('A prepaid card').click();
  await expect(page.getByText(/^Prepaid cards are not accepted/)).toBeVisible();
  await page.getByText('A card that its bank declines').click();
  await expect(page.getByText(/^Your card was declined/)).toBeVisible();
  await page.getByText('A good credit card').click();
  await button(page, /^Visa •••• 4242/).click();
  await expect(button(page, 'Add Card')).toBeHidden();
  expect(await readStorage(page, 'lastSelectedPaymentMethod')).toBe(
    '{"image":"visa","label":"•••• 4242"}',
  );

  await button(page, 'Payment Options').click();
  await sandbox.refuse('DELETE API /api/stripe/payment/:id', { message: 'Not just now' });
  await button(page, 'Delete Amex •••• 0005').click();
  await expect(page.getByText('Not just now')).toBeVisible();
  await expect(button(page, /^Amex/)).toBeVisible();
  await button(page, 'Delete Amex •••• 0005').click();
  await expect(button(page, /^Amex/)).toBeHidden();
  await expect(button(page, /^Visa/)).toHaveAttribute('aria-selected', 'true');
});

test('with every server call refused, the account stays usable', async ({
  page,
  sandbox,
  signInAs,
}) => {
  await sandbox.refuse('userInfo', { times: 10 });
  await sandbox.refuse('userWalletRoute', { times: 10 });
  await sandbox.refuse('ephemeralKeys', { times: 2 });
  await signInAs('Theo');
  await page.goto('/profile');
  await button(page, 'Payment Options').click();
  await waitForToastToPass(page, 'An error occurred. Please try again later');
  await button(page, 'Payment Options').click();
  await expect(button(page, 'Visa •••• 1881')).toBeVisible();
  await button(page, 'Close').click();

  await page.getByText('(802) 555-0102').click();
  await expect(page).toHaveURL(/\/user\/.+\/edit$/);
});

test('a card sheet that is ready late does not cover another screen', async ({
  page,
  signInAs,
}) => {
  await page.route(/setupintent/, async route => {
    await page.waitForURL(/legal/);
    await route.continue();
  });
  await page.clock.install();
  await signInAs('Theo');
  await page.goto('/profile');
  const isReady = page.waitForResponse(/setupintent/);
  await button(page, 'Payment Options').click();
  await page.getByText('Legal', { exact: true }).click();
  await (await isReady).finished();
  await page.clock.runFor(500);
  await expect(button(page, 'Add Card')).toHaveCount(0);
});

test('the profile shows the total in US dollars, and opens the support chat', async ({
  page,
  signInAs,
}) => {
  await signInAs('Theo');
  await page.goto('/profile');
  await expect(page.getByText('$31.35')).toBeVisible();

  await button(page, 'Report Problem').click();
  await expect(page.getByTitle('Support')).toBeVisible();
  await button(page, 'Close').click();
  await expect(page.getByTitle('Support')).toBeHidden();
});

test('a rider who has only euros does not read that they have nothing', async ({
  page,
  sandbox,
  signInAs,
}) => {
  const wallet = [
    { id: 'general', currency: 'usd', balance: 0 },
    { id: 'operator', currency: 'eur', balance: 1_990 },
  ];
  await sandbox.change('riders', riderIds.mara, { wallet });
  await signInAs('Mara');
  await page.goto('/profile');
  await expect(page.getByText('€19.90')).toBeVisible();
});

test('signing out asks first, and forgets only the rider', async ({ page, signInAs }) => {
  const choice = '{"image":"","label":"•••• 4242"}';
  await signInAs('Mara');
  await page.addInitScript(it => localStorage.setItem('lastSelectedPaymentMethod', it), choice);
  await page.goto('/profile');
  await expect.poll(() => readStorage(page, 'deviceToken')).toBe('simulated-push-token');
  await press(page, 'Log out', 'Cancel');
  await expect(page).toHaveURL(/\/profile$/);

  await button(page, 'Log out').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Log out' }).click();
  await expect(page).toHaveURL(/\/sign-up$/);
  expect(await readStorage(page, 'user')).toBe('');
  expect(await readStorage(page, 'deviceToken')).toBe('simulated-push-token');
  expect(await readStorage(page, 'lastSelectedPaymentMethod')).toBe(choice);
});
