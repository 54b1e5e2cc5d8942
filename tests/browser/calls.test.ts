import type { Locator } from '@playwright/test';

import { runningRentalId } from '../../sandbox/world/rentals';
import { expect, test, workbenchUrl } from './test';

test.describe('calls for rentals', () => {
  test.beforeEach(async ({ page, signInAs }) => {
    await signInAs('Jonah');
    await page.goto(workbenchUrl('/rentals'));
  });

  test("running and ended rentals are two requests, each with the rider's credentials", async ({
    page,
    sandbox,
  }) => {
    await expect(page.getByText(/Ended: \d/)).toBeVisible();

    const asked = (await sandbox.requests()).filter(({ calls }) => calls[0]?.name === 'rental');
    expect(asked.map(({ calls }) => calls.length)).toEqual([1, 1]);
    for (const { calls, headers } of asked) {
      expect(calls[0]?.input).toMatchObject({ phone: '8025550104', token: 'token-8025550104' });
      expect(headers).not.toHaveProperty('authorization');
    }
  });

  test('an ended rental moves to the history before the server answers', async ({ page }) => {
    const active = await countOf(page.getByText(/Active: \d/));
    await expect(page.getByText('Pages: 0')).toBeVisible();

    await page.route(/endRental/, async route => {
      await expect(page.getByText('pending')).toBeVisible();
      await expect(page.getByText(`Active: ${active - 1}`)).toBeVisible();
      await expect(page.getByText('Pages: 1', { exact: true })).toBeVisible();
      await route.continue();
    });
    await page.getByRole('button', { name: 'End' }).click();
    await expect(page.getByText('success')).toBeVisible();
  });

  test('a rental whose end is refused is active again, except after a conflict', async ({
    page,
    sandbox,
  }) => {
    const active = await countOf(page.getByText(/Active: \d/));
    const ended = await countOf(page.getByText(/Ended: \d/));
    const end = page.getByRole('button', { name: 'End' });

    await sandbox.refuse('endRental', { message: 'The lock is open' });
    await end.click();
    await expect(page.getByText('Refused: The lock is open')).toBeVisible();
    await expect(page.getByText(`Active: ${active}`)).toBeVisible();
    await expect(page.getByText(`Ended: ${ended}`)).toBeVisible();
    await expect(page.getByText('Pages: 0')).toBeVisible();

    await sandbox.refuse('endRental', { message: 'Busy', code: 'CONFLICT' });
    await end.click();
    await expect(page.getByText('Refused: Busy')).toBeVisible();
    await expect(page.getByText(`Active: ${active - 1}`)).toBeVisible();
    await expect(page.getByText(`Ended: ${ended + 1}`)).toBeVisible();
  });
});

test('a photo that storage refuses is not confirmed, and its failure is tracked once', async ({
  page,
  sandbox,
  signInAs,
}) => {
  await signInAs('Jonah');
  await page.goto(workbenchUrl(`/photo?rentalId=${runningRentalId('kayak')}`));
  await sandbox.refuseUploads(403);
  const upload = page.getByRole('button', { name: 'Upload' });

  await upload.click();
  await expect(page.getByText('The photo: failed')).toBeVisible();
  expect(await sandbox.calls('confirmDataImage')).toEqual([]);
  const failures = async () =>
    (await sandbox.events()).filter(({ name }) => name === 'Report Photo Upload Error').length;
  await expect.poll(failures).toBe(1);

  await upload.click();
  await expect(page.getByText('The photo: stored')).toBeVisible();
  expect(await failures()).toBe(1);
});

async function countOf(text: Locator) {
  return Number((await text.textContent())?.match(/\d+/)?.[0]);
}
