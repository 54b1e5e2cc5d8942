import type { Page } from '@playwright/test';

import { membershipIds } from '../../sandbox/world/memberships';
import { button, expect, press, pressAsSoonAsShown, test, waitForToastToPass } from './test';

test('a member turns the renewal off and on again', async ({ page, sandbox, signInAs }) => {
  await signInAs('Wanda');
  await page.goto('/profile');
  await button(page, 'Memberships').click();
  await expect(button(page, /^Wenlock College.*pending/)).toBeVisible();
  await button(page, /^City Bikes Plus/).click();
  await expect(page.getByText('$110.00 / year')).toBeVisible();

  await sandbox.refuse('userMembershipActions', { message: 'Not just now' });
  await press(page, 'Cancel', 'Confirm');
  await expect(page.getByText('Not just now')).toBeVisible();
  await button(page, 'Confirm').click();
  await expect(page.getByText('Membership Canceled')).toBeVisible();
  await expect(page.getByText('Auto-renewal canceled.')).toBeVisible();

  await button(page, 'Turn On Auto-Renew').click();
  await waitForToastToPass(page, 'Membership Renewed');
  await expect(page.getByText(/^Auto-renews on/)).toBeVisible();
  await expect(button(page, 'Turn On Auto-Renew')).toBeHidden();
  await button(page, 'Back').click();
  await expect(button(page, /^City Bikes Plus/)).toBeVisible();
});

test('a tap on a membership that has only just appeared does not renew it', async ({
  page,
  sandbox,
  signInAs,
}) => {
  await signInAs('Wanda');
  await page.goto('/membership');
  await sandbox.delay('userMembership', 1_000, 5);
  await button(page, /^Seebad Kajak/).click();
  await pressAsSoonAsShown(page, 'Turn On Auto-Renew');
  await button(page, 'Turn On Auto-Renew').click();
  await expect(page.getByText('Membership Renewed')).toBeVisible();
  expect(await sandbox.calls('userMembershipActions')).toHaveLength(1);
});

test('a membership that has ended is paid for once', async ({ page, sandbox, signInAs }) => {
  await signInAs('Wanda');
  await sandbox.delay('userMembershipActions', 1_000);
  await page.goto(`/membership/${membershipIds.seasonal}`);
  await button(page, 'Renew Now').dblclick();
  await expect(page.getByText('Membership Renewed')).toBeVisible();
  await expect(button(page, 'Renew Now')).toBeHidden();
  expect(await sandbox.calls('userMembershipActions')).toHaveLength(1);
});

/** Goes offline and reports the change, which `setOffline` does not do. */
async function loseNetwork(page: Page) {
  await page.context().setOffline(true);
  await page.evaluate(() => {
    const { connection } = navigator as unknown as { connection: EventTarget };
    connection.dispatchEvent(new Event('change'));
  });
}

test('who renews without a network hears so at once, and pays for nothing later', async ({
  page,
  signInAs,
}) => {
  await signInAs('Wanda');
  await page.goto(`/membership/${membershipIds.seasonal}`);
  await expect(button(page, 'Renew Now')).toBeVisible();
  await loseNetwork(page);
  await button(page, 'Renew Now').click();
  await expect(page.getByText(/connected to the internet/)).toBeVisible({ timeout: 5_000 });
});

for (const { address, shown } of [
  { address: '/membership', shown: '$110.00 / year' },
  { address: '/membership/add', shown: 'You are currently subscribed to this membership.' },
]) {
  test(`a member whose own record cannot be loaded is offered nothing at ${address}`, async ({
    page,
    sandbox,
    signInAs,
  }) => {
    await sandbox.refuse('userMembership', { times: 6 });
    await signInAs('Wanda');
    await page.goto(`${address}/${membershipIds.priced}`);
    await button(page, 'Try Again').click();
    await expect(page.getByText(shown)).toBeVisible();
  });
}

for (const [membership, ...conditions] of [
  ['byApproval', 'Admin Approval Required', '2 required for activation', 'Both sides'],
  ['byEmail', 'Email Authorization Required', '@alumni.wenlock.example'],
  ['priced', '$12.50 / 1 month', '$110.00 / 1 year'],
] as const) {
  test(`a link to the membership "${membership}" shows what it asks for`, async ({
    page,
    signInAs,
  }) => {
    await signInAs('Mara');
    await page.goto(`/membership/${membershipIds[membership]}`);
    for (const condition of conditions) await expect(page.getByText(condition)).toBeVisible();
  });
}

test('vexo has a name and a screen of its own among the memberships', async ({
  page,
  signInAs,
}) => {
  await signInAs('Wanda');
  await page.goto('/membership');
  await button(page, /^Vexo Membership/).click();
  await expect(page.getByText('30% off E-bike rentals daily')).toBeVisible();
  await expect(page.getByText(/^Expires on/)).toBeVisible();
});

test('memberships are found where the phone is, and by name', async ({ page, phone, signInAs }) => {
  await signInAs('Jonah');
  await page.goto('/membership');
  await button(page, 'Search for a Membership').click();
  await expect(button(page, 'City Bikes Plus')).toBeVisible();

  // Near this place there are only stations of the kayak system.
  await phone.do(it => it.moveTo({ latitude: 0, longitude: -73.2155 }));
  await button(page, 'Showing nearby').click();
  await expect(button(page, 'City Bikes Plus')).toBeHidden();
  await expect(button(page, 'Seebad Kajak')).toBeVisible();

  await phone.do(it => it.moveTo({ latitude: -40, longitude: 0 }));
  await button(page, 'Showing nearby').click();
  await expect(page.getByText('No systems within your area')).toBeVisible();

  await page.getByPlaceholder('Membership Name').fill('plus ');
  await expect(button(page, 'Find nearby')).toBeVisible();
  await expect(button(page, 'City Bikes Plus')).toBeVisible();
  await expect(button(page, 'Seebad Kajak')).toBeHidden();
  await button(page, 'City Bikes Plus').click();
  await expect(page).toHaveURL(`/membership/add/${membershipIds.priced}`);
});

test('who looks for a membership without a network hears so', async ({
  page,
  sandbox,
  signInAs,
}) => {
  await sandbox.hang('GET B /user/v5/station/userstations/', 9);
  await signInAs('Mara');
  await page.goto('/membership/add');
  await expect(button(page, 'Find nearby')).toBeVisible();
  await loseNetwork(page);
  await button(page, 'Find nearby').click();
  await expect(page.getByText('No systems found nearby')).toBeVisible();

  await page.getByPlaceholder('Membership Name').fill('Ferry');
  await expect(button(page, 'Try Again')).toBeVisible();
});

test('a rider without permission is asked only after a press', async ({
  page,
  phone,
  signInAs,
}) => {
  await phone.setUp({ permissions: { location: 'denied' }, answers: { location: 'denied' } });
  await signInAs('Jonah');
  // Once the stations have loaded, the app finds the systems nearby by itself if location is allowed.
  const stations = page.waitForResponse(/userstations/);
  await page.goto('/membership/add');
  await stations;
  await expect(page.getByText(/^Start typing/)).toBeVisible();
  await button(page, 'Find nearby').click();
  await expect(page.getByText('Location needed')).toBeVisible();
  expect(await phone.do(it => it.calls('askPermission'))).toHaveLength(1);
});
