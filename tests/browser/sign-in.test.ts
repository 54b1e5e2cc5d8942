import type { Page } from '@playwright/test';

import { expect, test } from './test';

async function enterNumber(page: Page, number: string) {
  await page.goto('/');
  await page.getByLabel('Insert phone number').pressSequentially(number);
}

const continueButton = (page: Page) => page.getByRole('button', { name: /^Continue/ });
const codeField = (page: Page) => page.getByLabel('Please enter the SMS code we sent you.');

test('a known rider gets in, after a refusal and a wrong code', async ({ page, sandbox }) => {
  await enterNumber(page, '8025550101');
  await sandbox.refuse('login', { message: 'Too many people want a code' });
  await continueButton(page).click();
  await expect(page.getByText('Too many people want a code')).toBeVisible();

  await continueButton(page).click();
  await expect(page.getByText('we sent to your mobile **01')).toBeVisible();
  expect((await sandbox.calls('login'))[1]).toMatchObject({
    phone: '8025550101',
    countryCode: '1',
    deviceType: 1,
    carrier: 'unknown',
  });

  const code = (await sandbox.codeSentTo('8025550101')) ?? '';
  await codeField(page).fill(code === '1234' ? '4321' : '1234');
  await expect(page.getByText('The code you entered is not correct')).toBeVisible();

  await codeField(page).fill(code);
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  expect(await sandbox.calls('smsVerify')).toHaveLength(2);
});

for (const language of ['en-US@posix', 'C']) {
  test(`a browser that calls its language "${language}" takes a number`, async ({ page }) => {
    await page.addInitScript(value => {
      Object.defineProperty(navigator, 'language', { value });
    }, language);
    await enterNumber(page, '8025550101');
    await expect(continueButton(page)).toBeEnabled();
  });
}

test('a phone whose store is full signs its rider in', async ({ page, sandbox }) => {
  await page.addInitScript(() => {
    Storage.prototype.setItem = () => {
      throw new Error('The store is full');
    };
  });
  await enterNumber(page, '8025550104');
  await continueButton(page).click();
  await expect(codeField(page)).toBeVisible();
  await codeField(page).fill((await sandbox.codeSentTo('8025550104')) ?? '');
  await expect(page.getByRole('button', { name: /^Omni/ }).first()).toBeVisible();
});

test('a code with digits behind it is sent once, also when the next step fails', async ({
  page,
  sandbox,
}) => {
  await enterNumber(page, '8025550101');
  await continueButton(page).click();
  await expect(codeField(page)).toBeVisible();
  const code = (await sandbox.codeSentTo('8025550101')) ?? '';
  await sandbox.refuse('GET A /user/v5/user/', { message: 'No riders just now', status: 500 });

  await codeField(page).focus();
  await page.keyboard.insertText(`${code}56`);
  await expect(page.getByText('No riders just now')).toBeVisible();
  await expect(codeField(page)).toHaveValue(code);

  await codeField(page).press('Backspace');
  await codeField(page).press(code.slice(-1));
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  expect(await sandbox.calls('smsVerify')).toMatchObject([{ smsCode: code }]);
});

test('a new rider tells who they are, and is registered once', async ({ page, sandbox }) => {
  await enterNumber(page, '+44 7700 900123');
  await expect(page.getByRole('button', { name: 'United Kingdom +44' })).toBeVisible();
  await continueButton(page).click();

  await continueButton(page).click();
  await expect(page.getByLabel('First Name')).toBeFocused();
  await page.getByLabel('First Name').fill('Nora');
  await page.getByLabel('Last Name').fill('Quill');
  await page.getByLabel('Email Address').fill('nora@riders');
  await continueButton(page).click();
  await expect(page.getByText('Please enter a valid email address.')).toBeVisible();
  await page.getByLabel('Email Address').fill('nora@riders.example');

  await sandbox.refuse('setUserInfo', { message: 'Names are not saved just now' });
  await continueButton(page).click();
  await expect(page.getByText('Names are not saved just now')).toBeVisible();
  // The second tap comes after the first one's captcha, and before the server has answered.
  await sandbox.delay('setUserInfo', 500);
  await continueButton(page).dblclick({ delay: 100 });

  await codeField(page).fill((await sandbox.codeSentTo('7700900123')) ?? '');
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  const registrations = await sandbox.calls('setUserInfo');
  expect(registrations).toHaveLength(2);
  expect(registrations[1]).toMatchObject({
    firstName: 'Nora',
    email: 'nora@riders.example',
    phone: '7700900123',
    countryCode: '+44',
  });

  await page.goBack();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});

test('a number belongs to the country that its rider picks from the list', async ({
  page,
  sandbox,
}) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'United States +1' }).click();
  await page.getByLabel('Search').fill('austria');
  await page.getByRole('button', { name: 'Austria +43' }).click();
  await page.getByLabel('Insert phone number').fill('664 1234567');
  await continueButton(page).click();
  await expect
    .poll(() => sandbox.calls('login'))
    .toMatchObject([{ phone: '6641234567', countryCode: '43' }]);
});

test('a captcha that never answers gives the button back', async ({ page, sandbox }) => {
  await page.clock.install();
  await enterNumber(page, '8025550101');
  await sandbox.hang('POST API /captcha');
  await continueButton(page).click();
  await expect(continueButton(page)).toBeDisabled();

  await page.clock.runFor(30_000);
  await expect(page.getByText(/trouble communicating with Velkaro/)).toBeVisible();
  await continueButton(page).click();
  await expect(codeField(page)).toBeVisible();
});

test('a code is asked for again once 54 seconds are over', async ({ page, sandbox }) => {
  await page.clock.install();
  await enterNumber(page, '8025550101');
  await continueButton(page).click();
  const resend = page.getByRole('button', { name: 'Resend SMS Code' });
  await expect(resend).toBeDisabled();

  await page.clock.runFor(54_000);
  await resend.click();
  await expect(page.getByText('Resend SMS code in 00:54')).toBeVisible();
  await expect.poll(() => sandbox.calls('login')).toHaveLength(2);
  expect((await sandbox.calls('login'))[1]).not.toHaveProperty('captchaToken');
});
