import type { Page } from '@playwright/test';

import { runningRentalId } from '../../sandbox/world/rentals';
import { giveCamera } from './camera';
import { expect, test } from './test';

test.use({ permissions: ['camera', 'geolocation'] });
test.beforeEach(({ page }) => giveCamera(page));

const press = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).click({ timeout: 15_000 });

async function report(page: Page, tag: string, note: string) {
  await press(page, 'Take photo');
  await press(page, tag);
  await expect(page.getByRole('button', { name: 'Submit' })).toBeDisabled();
  await page.getByLabel('Type more details here... *').fill(note);
  await press(page, 'Submit');
}

test('a cosmetic damage is noted only when its photo has arrived', async ({
  page,
  sandbox,
  signInAs,
}) => {
  await signInAs('Jonah');
  const check = `/startRentalCheck/${runningRentalId('okai-scooter')}?hardware_type=okai%20scooter`;
  await sandbox.storageAnswers(403);
  for (const message of ['Error uploading photo', 'Damage noted. Enjoy your ride!']) {
    await page.goto(check);
    await report(page, 'Cosmetic damage', 'Scratched');
    await expect(page.getByText(message)).toBeVisible();
    await expect(page).toHaveURL(/:\d+\/$/);
  }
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
  await star(4).click();
  await expect(page.getByText('Rating updated successfully')).toBeVisible();
  await star(4).click();
  expect(await sandbox.calls('rentalRating')).toHaveLength(2);

  await press(page, 'Back');
  await page.getByRole('button', { name: /Kayak/ }).click();
  await expect(star(5)).toBeChecked();
  await expect(star(4)).toBeDisabled();
});
