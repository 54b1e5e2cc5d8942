import type { Page } from '@playwright/test';

import type { PendingHullCheck } from '@/services/storage/storedKeys';

import { runningRentalId } from '../../sandbox/world/rentals';
import { riderIds } from '../../sandbox/world/riders';
import { freeUnitGid } from '../../sandbox/world/units';
import { expect, press, test, workbenchUrl } from './test';

const PENDING_CHECK_KEY = 'pending_damage_report';

test('a rider who allows the location only while the app is open can ride', async ({
  page,
  phone,
}) => {
  await phone.setUp({ permissions: { backgroundLocation: 'denied' } });
  await page.goto(workbenchUrl('/ride'));
  await page.getByRole('button', { name: 'Ask for location' }).click();

  await expect(page.getByText('Location: limited, enough to ride')).toBeVisible();
  expect(await phone.do(it => it.calls('askPermission'))).toEqual([]);
});

test('in a browser without a camera, riders take photos of a drawn picture', async ({
  page,
  sandbox,
  signInAs,
}) => {
  const rental = runningRentalId('swing');
  await signInAs('Jonah');
  await page.goto(`/swing/startRental/${freeUnitGid('swing')}?rental_id=${rental}`);
  await press(page, 'Continue', 'Take photo', 'Confirm');
  await expect(page).toHaveURL(new RegExp(`/rentalDetails/active/${rental}`));
  expect(await sandbox.calls('confirmDataImage')).toHaveLength(1);

  // The scanner starts without another question, because the camera is allowed now.
  await page.goto('/scan');
  await expect(page.getByText('Align QR code within the frame')).toBeVisible();
});

test('a hull check owed for 23 hours leads its rider back to it, until a damage is reported', async ({
  page,
  signInAs,
}) => {
  await signInAs('Mara');
  await storePendingHullCheck(page, 23);
  await page.goto('/');
  await expect(page).toHaveURL(/\/reportIssue\/R1\?.*recovery=true/);
  await press(page, 'Report Damage', 'Continue', 'Take photo', 'Confirm');
  await expectNoHullCheckOwed(page);
});

test('a hull check owed for 25 hours is dropped', async ({ page, signInAs }) => {
  await signInAs('Mara');
  await storePendingHullCheck(page, 25);
  await page.goto('/');
  await expectNoHullCheckOwed(page);
  await expect(page).not.toHaveURL(/reportIssue/);
});

test('a hull check owed for a rental that support has ended leads to its price instead', async ({
  page,
  sandbox,
  signInAs,
}) => {
  const rental = runningRentalId('kayak');
  const endedAt = new Date().toISOString();
  await sandbox.change('rentals', rental, { riderId: riderIds.mara, endedAt });
  await signInAs('Mara');
  await storePendingHullCheck(page, 1, rental);
  await page.goto('/');
  await expect(page).toHaveURL(`/rentalDetails/end/${rental}`);
  await expectNoHullCheckOwed(page);
});

test('the push message that started the app is followed once, though reported twice', async ({
  page,
  phone,
  signInAs,
}) => {
  await signInAs('Mara');
  // Stops the clock, because only a report that follows at once counts as a repetition.
  await page.clock.setFixedTime(Date.now());
  await phone.setUp({ startedBy: { id: 'M1', data: { route: '/wallet' } } });
  await page.goto('/map');
  await expect(page).toHaveURL(/\/wallet$/);

  await phone.do(it => {
    it.openPush({ id: 'M2', data: { route: '/legal' } });
    it.openPush({ id: 'M1', data: { route: '/wallet' } });
  });
  await expect(page).toHaveURL(/\/legal$/);

  // This must not open a second dashboard.
  await phone.do(it => it.openPush({ id: 'M3', data: { route: '/(dashboard)/map' } }));
  await expect(page).toHaveURL(/\/map$/);
  await expect(page.getByRole('tab', { name: 'Map', includeHidden: true })).toHaveCount(1);
});

test("a rental's notification is refreshed while it runs, and removed when it ends", async ({
  page,
  phone,
}) => {
  await page.clock.install();
  await page.goto(workbenchUrl('/ride'));
  const shown = () =>
    phone.do(it => it.state.notifications.map(({ title, body }) => [title, body]));
  const posted = () => phone.do(it => it.calls('postNotification').length);

  await expect.poll(shown).toEqual([['Kayak #12', expect.stringContaining('by 3 PM')]]);
  expect(await posted()).toBe(1);
  await page.clock.runFor(60_000);
  await expect.poll(posted).toBe(3);

  await page.getByRole('button', { name: 'End' }).click();
  await expect.poll(shown).toEqual([]);
});

const expectNoHullCheckOwed = (page: Page) =>
  expect.poll(() => page.evaluate(key => localStorage.getItem(key), PENDING_CHECK_KEY)).toBeNull();

async function storePendingHullCheck(page: Page, hours: number, rentalGid = 'R1') {
  const report: PendingHullCheck = {
    rentalId: '900001',
    rentalGid,
    type: 'start',
    hardwareProductName: 'kayak',
    hardwareId: 'H1',
    timestamp: Date.now() - hours * 3_600_000,
    userId: riderIds.mara,
    systemId: 'S1',
    hardwareNumber: '12',
  };
  await page.addInitScript(([key, value]) => localStorage.setItem(key, value), [
    PENDING_CHECK_KEY,
    JSON.stringify(report),
  ] as const);
}
