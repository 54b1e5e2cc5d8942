import type { Page } from '@playwright/test';

import { createWorld } from '../../sandbox/world';
import { riderIds } from '../../sandbox/world/riders';
import { expect, leaveAndComeBack, test } from './test';

/** A place without any units nearby. */
const outsideCity = { latitude: 44.62, longitude: -73.1 };

async function openMap(page: Page) {
  await page.goto('/');
  await page.getByRole('tab', { name: 'Map' }).click();
  await expect(page.getByRole('progressbar')).toBeHidden();
}

const freeUnits = (page: Page) => page.getByLabel(/^scooter/);
const nearbyButton = (page: Page) => page.getByRole('button', { name: 'Nearby' });

/** Zooms the map with two fingers: in with a factor above 1, out with one below. */
async function pinch(page: Page, scaleFactor: number) {
  // Waits until this button can be pressed: a screen that has just opened ignores all touches. While it
  // waits, Playwright would scroll the page, and the fingers would touch another place on the map.
  await nearbyButton(page).click({ trial: true, scroll: 'none' });
  const browser = await page.context().newCDPSession(page);
  await browser.send('Input.synthesizePinchGesture', {
    x: 195,
    y: 380,
    scaleFactor,
    gestureSourceType: 'touch',
  });
}

test('stations at the same place open one sheet, and a unit in it opens its screen', async ({
  page,
  signInAs,
}) => {
  await signInAs('Mara');
  await openMap(page);
  await expect(page.locator('img.leaflet-tile-loaded').first()).toBeVisible();
  await page.getByRole('button', { name: 'Union Depot, units: 5' }).click();

  await expect(page.getByRole('heading', { name: 'Union Depot' })).toBeFocused();
  await expect(page.getByText('Available Units (5)')).toBeVisible();
  const select = page.getByRole('button', { name: /^Select/ }).first();
  // Waits until the sheet stands still.
  await select.click({ trial: true });
  // A press beside the button must not reach the map, which would close the sheet.
  const { x = 0, y = 0, width = 0 } = (await select.boundingBox()) ?? {};
  await page.mouse.click(x + width + 8, y);
  await select.click();
  await expect(page).toHaveURL(/\/hardware\/.+/);
});

test('zooming in loads the free units in view once, and zooming out hides them', async ({
  page,
  sandbox,
  signInAs,
}) => {
  await signInAs('Mara');
  await openMap(page);
  await pinch(page, 3);
  await expect(freeUnits(page).first()).toBeVisible();
  const asked = await sandbox.calls('freeRoamHardware');
  expect(asked).toHaveLength(1);
  expect(asked[0]?.region.latitude).toBeCloseTo(44.479, 2);

  await pinch(page, 0.4);
  await expect(freeUnits(page)).toHaveCount(0);
  expect(await sandbox.calls('freeRoamHardware')).toHaveLength(1);
});

test('the map moves to a running rental when it opens, but not when the rental changes', async ({
  page,
  phone,
  sandbox,
  signInAs,
}) => {
  await phone.setUp({ positions: [outsideCity] });
  await signInAs('Theo');
  await page.clock.install();
  await openMap(page);
  await expect(freeUnits(page).first()).toBeVisible();
  await nearbyButton(page).click();
  await expect(freeUnits(page)).toHaveCount(0);

  const rental = createWorld(new Date()).rentals.find(
    ({ riderId, endedAt }) => riderId === riderIds.theo && !endedAt,
  );
  const start = { latitude: 44.47, longitude: -73.2 };
  await sandbox.change('rentals', rental?.id ?? '', { start });
  const refetched = page.waitForResponse(/[/,]rental[,?]/);
  await leaveAndComeBack(page);
  await (await refetched).finished();
  await page.clock.runFor(1_500);
  await expect(page.getByLabel('Your Location')).toBeInViewport();
});

test('the map shows the free units nearby though its stations cannot be loaded', async ({
  page,
  sandbox,
  signInAs,
}) => {
  await signInAs('Mara');
  await sandbox.refuse('GET B /user/v5/station/userstations/', { times: 9 });
  await page.goto('/');
  await page.getByRole('tab', { name: 'Map' }).click();
  await nearbyButton(page).click();
  await expect(freeUnits(page).first()).toBeVisible();
});

test('without a position the map opens at the stations', async ({ page, phone, signInAs }) => {
  await phone.setUp({ permissions: { location: 'blocked' } });
  // The server has no last position of Ines either.
  await signInAs('Ines');
  await openMap(page);
  await nearbyButton(page).click();
  await expect(page.getByRole('button', { name: 'North Pier, units: 5' })).toBeInViewport();
  await expect(page.getByLabel('Your Location')).toHaveCount(0);
});
