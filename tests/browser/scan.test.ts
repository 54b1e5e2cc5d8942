import type { Page } from '@playwright/test';

import { giveCamera, showQrCode } from './camera';
import { expect, sandboxPort, test, waitForToastToPass } from './test';

const codeField = (page: Page) => page.getByLabel("Enter the equipment's QR code to unlock");

async function submit(page: Page, code: string) {
  await codeField(page).fill(code);
  await page.getByRole('button', { name: 'Submit' }).click();
}

test.beforeEach(async ({ page, context, signInAs }) => {
  await context.grantPermissions(['camera']);
  await giveCamera(page);
  await signInAs('Mara');
});

test('codes in front of the camera are sent once each, until one opens its unit', async ({
  page,
  sandbox,
}) => {
  // Blocks all other servers: the QR code reader must come with the app.
  await page.route(/^https?:\/\/(?!localhost)/, route => route.abort());
  // The first download of the reader fails, as on a weak network.
  await page.route(/zxing_reader/, route => route.abort(), { times: 1 });
  await page.goto('/scan');
  await showQrCode(page, `http://localhost:${sandboxPort}/?broken`);
  await waitForToastToPass(page, 'This kayak is being repaired.');

  await showQrCode(page, 'kayak');
  await expect(page).toHaveURL(/\/hardware\/[\w-]+$/);
  const calls = await sandbox.calls('processQrCode');
  expect(calls.map(({ qrCodeId }) => qrCodeId)).toEqual(['broken', 'kayak']);
});

test('every refusal is explained, and the next code can be typed', async ({ page, sandbox }) => {
  await page.goto('/scan');
  for (const [code, reason] of [
    ['broken', 'This kayak is being repaired.'],
    ['closed', 'Back in April.'],
    ['no-lock', 'This lock is not ready for rental at this time. Please try another unit.'],
    ['no-unit', 'This code is not in use yet.'],
    ['empty-answer', 'Invalid QR Code'],
  ] as const) {
    await submit(page, code);
    await expect(page.getByText(reason)).toBeVisible();
    await expect(codeField(page)).toHaveValue('');
  }

  await sandbox.refuse('processQrCode', { message: 'The server is resting' });
  await submit(page, ' ٤٢ ');
  await expect(page.getByText('The server is resting')).toBeVisible();
  await expect(codeField(page)).toHaveValue('42');

  await submit(page, 'kayak');
  await expect(page).toHaveURL(/\/hardware\/[\w-]+$/);
  // Checked only once, since the toast would soon go by itself.
  expect(await page.getByRole('alert').count()).toBe(0);
});

test('a code that nobody answers is given up, and sent again with one tap', async ({
  page,
  sandbox,
}) => {
  await page.clock.install();
  await sandbox.hang('processQrCode');
  await page.goto('/scan');
  await submit(page, 'kayak');
  await expect(page.getByText('Processing code...')).toBeVisible();
  await expect(codeField(page)).not.toBeEditable();

  await page.clock.runFor(15_000);
  await expect(page.getByText(/trouble communicating with Velkaro/)).toBeVisible();
  await page.getByRole('button', { name: 'Submit' }).click();
  await expect(page).toHaveURL(/\/hardware\/[\w-]+$/);
});

test('after two codes that got no answer, the field holds the one that was scanned last', async ({
  page,
  sandbox,
}) => {
  async function scanInVain(code: string) {
    await sandbox.refuse('processQrCode', { message: `No answer for the ${code}` });
    await showQrCode(page, code);
    await expect(page.getByText(`No answer for the ${code}`)).toBeVisible();
  }
  await page.goto('/scan');
  await scanInVain('bike');
  await scanInVain('kayak');
  await expect(codeField(page)).toHaveValue('kayak');

  // A scanned code does not replace what the rider is typing.
  await codeField(page).fill('47');
  await scanInVain('swing');
  await expect(codeField(page)).toHaveValue('47');
});

test('the code of a link is sent once; a refused one leaves the scanner', async ({
  page,
  sandbox,
}) => {
  await page.goto('/scan?qr_code=no-unit');
  await expect(page.getByText('This code is not in use yet.')).toBeVisible();
  await expect(page.getByText('Align QR code within the frame')).toBeVisible();
  expect(await sandbox.calls('processQrCode')).toHaveLength(1);

  await page.goto('/scan?qr_code=kayak');
  await expect(page).toHaveURL(/\/hardware\/[\w-]+$/);
  await page.goBack();
  await expect(page.getByText('Align QR code within the frame')).toBeVisible();
  expect(await sandbox.calls('processQrCode')).toHaveLength(2);
});

test("a partner's link opens its unit, from which the rider gets home", async ({ page }) => {
  await page.goto('/vexo?qr_code=kayak');
  await expect(page).toHaveURL(/\/hardware\/[\w-]+$/);
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page).toHaveURL('/');
});

test('riders who refuse the camera can type the code, or go to the map', async ({
  page,
  context,
}) => {
  await context.clearPermissions();
  await page.goto('/scan');
  await expect(page.getByText('Camera Access Required')).toBeVisible();
  await page.getByRole('button', { name: 'No QR code? View map' }).click();
  await expect(page).toHaveURL(/\/map$/);

  await page.getByRole('tab', { name: 'Scan' }).click();
  await page.getByRole('button', { name: 'Dismiss' }).click();
  await submit(page, 'broken');
  await expect(page.getByText('This kayak is being repaired.')).toBeVisible();

  await page.reload();
  await expect(page.getByText('Camera Access Required')).toBeVisible();
  await expect(page.getByText('No QR code? View map')).toBeHidden();
});

test('after a rental that was not charged, the rider is told so', async ({ page }) => {
  await page.goto('/scan?reportedDamage=true&hardwareName=Kayak');
  await expect(page.getByText('Scan a new Kayak')).toBeVisible();
  await expect(page.getByText('Your last rental was not charged')).toBeVisible();
});
