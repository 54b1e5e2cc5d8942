import type { Page } from '@playwright/test';

import { stationGids } from '../../sandbox/world/stations';
import { seededUnit } from '../../sandbox/world/units';
import { expect, test, workbenchUrl } from './test';

async function openSheet(page: Page, ...stations: string[]) {
  await page.goto(workbenchUrl(`/sheet?stations=${stations.join()}`));
  await page.getByRole('button', { name: 'Open' }).click();
}

test('a place of two stations lists the units of both', async ({ page, signInAs }) => {
  await signInAs('Mara');
  await openSheet(page, stationGids.depotEBikes, stationGids.depotBikes);

  const { number } = seededUnit('bike-1');
  const units = page.getByRole('button', { name: 'Select' });
  await expect(units).toHaveCount(5);
  await expect(units.last()).toHaveAccessibleName(`Select City Bike #${number}`);

  await page.getByLabel('Unit number').fill(`no. ${String(number).slice(0, 2)}`);
  await expect(units).toHaveCount(1);
  await units.click();
  await expect(page).toHaveURL(/\/hardware\/[\da-f-]{36}$/);
});

test('a search without result keeps the count and offers to scan', async ({ page, signInAs }) => {
  await signInAs('Mara');
  await openSheet(page, stationGids.depotBikes);
  await page.getByLabel('Unit number').fill('999999');

  await expect(page.getByLabel('Unit number')).toHaveValue('99999');
  await expect(page.getByText('No units available right now')).toBeVisible();
  await expect(page.getByText('Available Units (1)')).toBeVisible();
  await page.getByRole('button', { name: 'Try scanning QR instead' }).click();
  await expect(page).toHaveURL(/\/scan$/);
});

/** The distance of the title from the top of the page while the sheet is fully open. */
const TITLE_TOP = 423;

test('the sheet springs back after a short drag and closes after a long one', async ({
  page,
  signInAs,
}) => {
  await signInAs('Mara');
  await openSheet(page, stationGids.depotBikes);
  const title = page.getByText('Union Depot');
  const titleTop = async () => Math.round((await title.boundingBox())?.y ?? 0);
  await expect.poll(titleTop).toBe(TITLE_TOP);

  async function drag(distance: number) {
    await page.mouse.move(195, 400);
    await page.mouse.down();
    await page.mouse.move(195, 400 + distance);
    expect(await titleTop()).toBe(TITLE_TOP + distance);
    // Stops before the release, because a quick drag closes the sheet at any distance.
    await page.mouse.move(195, 400 + distance);
    await page.mouse.up();
  }
  await drag(80);
  await expect.poll(titleTop).toBe(TITLE_TOP);
  await drag(81);
  await expect(title).toBeHidden();
});
