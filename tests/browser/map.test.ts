import { systemGids } from '../../sandbox/world/systemGids';
import { expect, test, workbenchUrl } from './test';

const oldCemetery = { latitude: 44.4953, longitude: -73.1956 };

test('the map of a return shows the rider and the stations, and zooms to a zone or the nearest station', async ({
  page,
  phone,
  signInAs,
}) => {
  await phone.setUp({ positions: [oldCemetery] });
  await signInAs('Mara');
  await page.goto(workbenchUrl(`/map?system=${systemGids.bikes}`));

  const station = page.getByLabel(/^Scooter Corner, units/);
  await expect(station).toBeInViewport({ ratio: 1 });
  await expect(page.getByLabel('Your position')).toBeInViewport({ ratio: 1 });

  await page.getByRole('button', { name: 'Expand map' }).click();
  const outline = page.locator('path[stroke="#F0A916"]');
  await expect(outline).not.toBeInViewport({ ratio: 1 });
  await page.getByRole('button', { name: 'Old cemetery' }).click();
  await expect(outline).toBeInViewport({ ratio: 1 });

  await expect(station).not.toBeInViewport();
  await page.getByRole('button', { name: 'Nearest station: 0.3 mi' }).click();
  await expect(station).toBeInViewport({ ratio: 1 });

  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByRole('button', { name: 'Expand map' }).click();
  await expect(page.getByText('Service Area')).toBeVisible();
  await phone.do(it => it.pressBack());
  await expect(page.getByRole('button', { name: 'Expand map' })).toBeVisible();
});
