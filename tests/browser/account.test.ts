import type { Page } from '@playwright/test';

import { expect, waitForToastToPass, test } from './test';

test('an edited profile is saved after a refusal', async ({ page, sandbox, signInAs }) => {
  await signInAs('Theo');
  await page.goto('/profile');
  await page.getByRole('button', { name: /Theo Lindqvist/ }).click();
  const confirm = page.getByRole('button', { name: 'Confirm Changes' });
  await expect(page.getByLabel('First Name')).toHaveValue('Theo');
  await expect(confirm).toBeHidden();

  await page.getByRole('switch', { name: 'Email Notifications' }).click();
  await page.getByLabel('First Name').fill(' ');
  await expect(page.getByText('Please enter your first name.')).toBeVisible();
  await page.getByLabel('First Name').fill('Theodor ');
  await expect(page.getByText('Please enter your first name.')).toBeHidden();

  const issues = JSON.stringify([{ path: ['email'], message: 'This address is taken' }]);
  await sandbox.refuse('updateUserInfo', { message: issues });
  await confirm.click();
  await expect(page.getByText('This address is taken', { exact: true })).toBeVisible();

  await confirm.click();
  await waitForToastToPass(page, 'Settings updated successfully');
  await expect(confirm).toBeHidden();
  await expect(page.getByLabel('First Name')).toHaveValue('Theodor');
  expect((await sandbox.calls('updateUserInfo'))[1]?.body).toEqual({
    firstName: 'Theodor ',
    lastName: 'Lindqvist',
    email: 'theo@riders.example',
    sendEmails: false,
  });

  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByRole('button', { name: /Theodor Lindqvist/ })).toBeVisible();
});

test('an account is deleted at the second try, and its rider is signed out', async ({
  page,
  sandbox,
  signInAs,
}) => {
  const report = '{"R1":{"damageNote":"A hole"}}';
  await page.addInitScript(it => localStorage.setItem('rental_reports', it), report);
  await signInAs('Priya');
  await page.goto('/profile');
  await page.getByRole('button', { name: /Priya Anand/ }).click();
  const remove = page.getByRole('button', { name: 'Delete Account' });
  await remove.click();
  await sandbox.refuse('deleteUser', { message: 'Please pay your last rental first' });
  await remove.last().click();
  await expect(page.getByText('Please pay your last rental first')).toBeVisible();
  await expect(page.getByText('Delete My Account')).toBeHidden();

  await remove.click();
  await remove.last().click();
  await expect(page.getByRole('button', { name: 'Deleting...' })).toBeDisabled();
  await expect(page.getByLabel('Insert phone number')).toBeVisible();
  expect(await sandbox.calls('deleteUser')).toHaveLength(2);
  await expect.poll(() => page.evaluate(() => localStorage.getItem('rental_reports'))).toBeNull();

  await page.goBack();
  await expect(page.getByRole('tab', { name: 'Account' })).toBeHidden();
});

test("the partner's terms open before sign-in, and cannot take over the app", async ({
  page,
  sandbox,
}) => {
  await sandbox.answer(
    'partnerTos',
    `<p>Ride with <a href="#care">care</a>.</p>
    <img src="missing" onerror="parent.document.title = 'Taken over'">
    <script>document.body.textContent = 'Taken over'; parent.location = '/gallery'</script>
    <meta http-equiv="refresh" content="0;url=http://localhost/taken-over">
    <svg width="300" height="40"><a href="http://localhost/map"><text y="20">Our map</text></a></svg>
    <p id="care" style="margin-top: 2000px">Care means a helmet.</p>`,
  );
  await page.goto('/');
  await page.getByLabel('Insert phone number').fill('8025550101');
  await page.getByRole('link', { name: 'Terms of Service' }).click();

  const terms = page.frameLocator('iframe[title="Terms of Service"]');
  const map = page.waitForEvent('popup');
  await terms.getByText('Our map').click();
  await (await map).close();
  await terms.getByRole('link', { name: 'care' }).click();
  await expect(terms.getByText('Care means a helmet.')).toBeInViewport();
  await expect(page).not.toHaveTitle('Taken over');

  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByLabel('Insert phone number')).toHaveValue('802 555 0101');
  await expect(page.getByRole('button', { name: 'Back' })).toBeHidden();
});

test('"Back" on the legal page leads to the profile', async ({ page, signInAs }) => {
  await signInAs('Theo');
  await page.goto('/legal');
  const text = page.frameLocator('iframe[title="Legal"]');
  await expect(text.getByRole('heading', { name: 'Legal information' })).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByRole('button', { name: /Theo Lindqvist/ })).toBeVisible();
});

test('a rider opens their vouchers, and "Back" leads home', async ({ page, signInAs }) => {
  await signInAs('Theo');
  await page.goto('/voucher');
  await expect(page.getByText('Vouchers')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page).toHaveURL('/');
});

test('wallets are added up by currency', async ({ page, signInAs }) => {
  await signInAs('Theo');
  await page.goto('/wallet');
  const lines = page.getByText(/Wallets?$|^[$€]/);
  await expect(lines).toHaveText([
    '$31.35',
    'USD Wallets',
    '$31.35',
    'General Wallet',
    '$24.00',
    '$7.35',
    'EUR Wallets',
    '€19.90',
    '€19.90',
  ]);
});

test('the support chat opens without a press, and closes when the rider ends it', async ({
  page,
  signInAs,
}) => {
  await signInAs('Theo');
  await page.goto('/profile');
  await page.getByRole('button', { name: 'Report Problem' }).click();

  const support = page.frameLocator('iframe[title="Support"]');
  await expect(support.frameLocator('iframe').getByText('Hello! What happened?')).toBeVisible();
  // After ten seconds, the cover would go even if the chat had not opened.
  await expect(page.getByText('Loading support chat...')).toBeHidden({ timeout: 5_000 });

  // The sheet ignores taps while it slides in. Playwright waits for that outside the frame only.
  await page.getByTitle('Support').click({ trial: true });
  await support.getByRole('button', { name: 'End chat' }).click();
  await expect(page.getByTitle('Support')).toBeHidden();
});

test('a support chat that does not load says so, and loads when it is opened again', async ({
  page,
  signInAs,
}) => {
  await page.route('**/support-chat', () => {}, { times: 1 });
  await page.clock.install();
  await signInAs('Theo');
  await page.goto('/profile');
  const openChat = () => page.getByRole('button', { name: 'Report Problem' }).click();
  await openChat();
  await expect(page.getByText('Loading support chat...')).toBeVisible();
  await page.clock.runFor(30_000);
  await expect(page.getByText(/connected to the internet/)).toBeVisible();

  await page.getByRole('button', { name: 'Close' }).click();
  await openChat();
  const support = page.frameLocator('iframe[title="Support"]');
  await expect(support.frameLocator('iframe').getByText('Hello! What happened?')).toBeVisible();
});

test('the support chat keeps what its rider wrote, and starts empty for another rider', async ({
  page,
  signInAs,
}) => {
  await signInAs('Theo');
  await page.goto('/profile');
  const chat = page.frameLocator('iframe[title="Support"]').frameLocator('iframe');
  const said = chat.getByText('My card was stolen');
  const openChat = () => page.getByRole('button', { name: 'Report Problem' }).click();

  await openChat();
  await chat.getByLabel('Your message').fill('My card was stolen');
  // Enter instead of a click on "Send": the sheet ignores taps while it slides in.
  await chat.getByLabel('Your message').press('Enter');
  await expect(said).toBeVisible();
  await page.reload();
  await openChat();
  await expect(said).toBeVisible();

  await signInAsAnotherRider(page);
  await openChat();
  await expect(chat.getByText('Hello! What happened?')).toBeVisible();
  await expect(said).toBeHidden();
});

test('a support chat that cannot be emptied never opens for the next rider', async ({
  page,
  signInAs,
}) => {
  await page.route('**/support-chat', async route => {
    const response = await route.fetch();
    const body = (await response.text()).replace('clear()', 'keep()');
    await route.fulfill({ response, body });
  });
  await page.clock.install();
  await signInAs('Theo');
  await page.goto('/profile');
  const support = page.frameLocator('iframe[title="Support"]');
  const greeting = support.frameLocator('iframe').getByText('Hello! What happened?');
  const openChat = () => page.getByRole('button', { name: 'Report Problem' }).click();

  await openChat();
  await expect(greeting).toBeVisible();

  await signInAsAnotherRider(page);
  await openChat();
  await expect(support.getByText('Velkaro Support')).toBeVisible();
  await page.clock.fastForward(8_000);
  await expect(page.getByText('Loading support chat...')).toBeHidden();
  await expect(greeting).toBeHidden();
});

async function signInAsAnotherRider(page: Page) {
  await page.evaluate(() => {
    const user = JSON.parse(localStorage.getItem('user') ?? '');
    user.metadata.id = 'another';
    localStorage.setItem('user', JSON.stringify(user));
  });
  await page.reload();
}
