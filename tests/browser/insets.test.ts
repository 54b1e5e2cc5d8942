import { runningRentalId } from '../../sandbox/world/rentals';
import { freeUnitGid } from '../../sandbox/world/units';
import { giveCamera } from './camera';
import { expect, test } from './test';

/** The height of Android's navigation bar, which covers the bottom of the app. */
const NAVIGATION_BAR = 48;

test.use({ permissions: ['camera', 'geolocation'] });

test('what the rider presses lies above the buttons of the phone', async ({ page, signInAs }) => {
  const browser = await page.context().newCDPSession(page);
  const insets = { bottom: NAVIGATION_BAR };
  await browser.send('Emulation.setSafeAreaInsetsOverride', { insets });
  await giveCamera(page);
  const { height } = page.viewportSize() ?? { height: 0 };
  const roomBelow = async (name: string | RegExp, role: 'button' | 'radio' = 'button') => {
    const box = await page.getByRole(role, { name }).boundingBox();
    return box && height - NAVIGATION_BAR - box.y - box.height;
  };

  await signInAs('Jonah');
  await page.goto(`/hardware/${freeUnitGid('kingmeter-bike')}`);
  await page.getByRole('button', { name: 'Select a rate' }).click();
  await expect.poll(() => roomBelow(/^Weekend/, 'radio')).toBeGreaterThanOrEqual(0);

  await page.goto(`/issueReporting/${runningRentalId('kayak')}`);
  await page.getByRole('button', { name: 'Take photo' }).click();
  // More room would mean that the height of the bar is added twice.
  await expect.poll(() => roomBelow('Submit')).toBeGreaterThanOrEqual(0);
  expect(await roomBelow('Submit')).toBeLessThan(NAVIGATION_BAR);
});

test('a message also fits a phone that is folded while the app runs', async ({
  page,
  signInAs,
}) => {
  await signInAs('Mara');
  await page.goto('/scan?qr_code=no-unit');
  const message = page.getByRole('alert').filter({ hasText: 'This code is not in use yet.' });
  await expect(message).toBeInViewport();
  await page.setViewportSize({ width: 320, height: 844 });
  await expect(message).toBeInViewport({ ratio: 1 });
});
