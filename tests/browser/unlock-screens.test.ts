import { runningRentalId } from '../../sandbox/world/rentals';
import { freeUnitGid } from '../../sandbox/world/units';
import { breakCamera, giveCamera } from './camera';
import { button, expect, press, test } from './test';

test.beforeEach(async ({ page, context }) => {
  await context.grantPermissions(['geolocation', 'camera']);
  await giveCamera(page);
});

test('a padlock is opened, closed again and photographed right after the start', async ({
  page,
  phone,
  sandbox,
  signInAs,
}) => {
  await signInAs('Mara');
  await page.goto('/scan?qr_code=noke-padlock');
  await press(page, 'Rent', 'I Agree');
  await expect(page).toHaveURL(/\/noke\/startRental\//);
  // This tap must not leave the screen: "Unlock" on the ride's screen would open the padlock again.
  await expect.poll(() => phone.do(it => it.state.notifications.length)).toBe(1);
  await phone.do(it => it.tapNotification(it.state.notifications[0]?.id));
  await press(page, 'Take photo', 'Confirm');

  await expect(page).toHaveURL(/\/$/);
  const [photo] = await sandbox.calls('confirmDataImage');
  expect(photo).toMatchObject({ body: { category: 'noke_start_rental' } });
});

test("a locker's photo that does not arrive is sent again at the next start of the app", async ({
  page,
  sandbox,
  signInAs,
}) => {
  const ride = `/rentalDetails/active/${runningRentalId('swing')}`;
  await sandbox.refuse('confirmDataImage');
  await signInAs('Jonah');
  await page.goto(ride);
  await press(page, 'Unlock', 'Take photo', 'Confirm');
  await expect(page).toHaveURL(ride);
  await page.goto('/');
  await expect
    .poll(() => sandbox.calls('confirmDataImage'))
    .toMatchObject(Array(2).fill({ body: { category: 'noke_mid_rental' } }));
});

for (const { kind, command, lock } of [
  { kind: 'noke-padlock', command: 'unlockNoke', lock: 'Noke lock' },
  { kind: 'swing', command: 'unlockVelkaro', lock: 'Velkaro lock' },
] as const) {
  test(`${kind} is tried until it opens again during a ride`, async ({ page, phone, signInAs }) => {
    const ride = `/rentalDetails/active/${runningRentalId(kind)}`;
    await phone.setUp({ locks: { [command]: ['timeout', 'refused', 'good'] } });
    await signInAs('Jonah');
    await page.goto(ride);
    await button(page, 'Unlock').click();
    await expect(page.getByText(`Unable to communicate with the ${lock}.`)).toBeVisible();
    await press(page, 'Retry', 'Retry', 'Take photo', 'Confirm');
    await expect(page).toHaveURL(ride);
  });
}

test('a camera that does not start keeps nobody from riding', async ({
  page,
  sandbox,
  signInAs,
}) => {
  const rental = runningRentalId('swing');
  await breakCamera(page);
  await signInAs('Jonah');
  await page.goto(`/swing/startRental/${freeUnitGid('swing')}?rental_id=${rental}`);
  await press(page, 'Try Again', 'Continue Without Photo');

  await expect(page).toHaveURL(new RegExp(`/rentalDetails/active/${rental}`));
  expect(await sandbox.calls('confirmDataImage')).toEqual([]);
});

test('a T-handle that does not open lets its rider go home', async ({ page, phone, signInAs }) => {
  await phone.setUp({ locks: { unlockVelkaro: ['refused'] } });
  await signInAs('Jonah');
  await page.goto(
    `/thandle/startRental/${freeUnitGid('t-handle')}?rental_id=${runningRentalId('t-handle')}`,
  );
  await button(page, 'Cancel').click();
  await expect(page).toHaveURL(/\/$/);
});

test('a lock that opens after all removes the message of its failure', async ({
  page,
  phone,
  signInAs,
}) => {
  await phone.setUp({ locks: { unlockVelkaro: ['refused'] } });
  await signInAs('Mara');
  await page.goto('/scan?qr_code=t-handle');
  await press(page, 'Rent', 'I Agree');
  const failure = page.getByRole('alert').filter({ hasText: 'Ending your rental' });
  await expect(failure).toBeVisible();

  await phone.do(it => it.reportLock('unlocked'));
  await expect(page.getByText('Ready to ride!')).toBeVisible();
  // Not with `await expect`, which would wait until the message goes by itself.
  expect(await failure.isVisible()).toBe(false);
});

test('a rider who forbids Bluetooth during a start is led to the rental that runs', async ({
  page,
  phone,
  signInAs,
}) => {
  await page.route(/trpc\/startRental/, async route => {
    await phone.do(it => it.script({ permissions: { bluetoothConnect: 'blocked' } }));
    await route.continue();
  });
  await signInAs('Mara');
  await page.goto('/scan?qr_code=t-handle');
  await press(page, 'Rent', 'I Agree', 'Open Settings');
  await expect(page.getByRole('button', { name: /^End Rental/ })).toBeVisible();
});
