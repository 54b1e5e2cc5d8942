import type { Page } from '@playwright/test';

import type { RentalReport } from '@/services/rental-reports';
import { settings } from '@/services/settings';

import { runningRentalId } from '../../sandbox/world/rentals';
import { freeUnitGid, inUseCode, type KindCode, seededUnit } from '../../sandbox/world/units';
import { button, expect, leaveAndComeBack, press, test, waitForToastToPass } from './test';

const ridePath = (kind: KindCode) => `/rentalDetails/active/${runningRentalId(kind)}`;
const unlockButton = (page: Page) => button(page, 'Unlock');

for (const kind of ['kayak', 'omni-obl2', 'velkaro-board', 'bike-rack'] as const) {
  test(`${kind} opens again during the ride`, async ({ page, signInAs }) => {
    await signInAs('Jonah');
    await page.goto(ridePath(kind));
    await unlockButton(page).click();
    await expect(page.getByText('Hardware unlocked')).toBeVisible();
  });
}

test('a bike is locked with ring and cable during its ride, and then returned', async ({
  page,
  phone,
  signInAs,
}) => {
  await phone.setUp({ locks: { lock: [[{ afterMs: 100, value: 'locked' }]] } });
  await signInAs('Jonah');
  await page.goto(ridePath('axa-lock-v2'));
  await press(page, 'Unlock Bike', 'Lock Bike');
  await expect(page.getByText('The ring lock is locked')).toBeVisible();
  await phone.do(it => it.reportLock('locked_with_plugin_locked'));
  await button(page, 'End Rental').click();
  await expect(page).toHaveURL(/\/endRental\//);
});

for (const { kind, opener } of [
  { kind: 'bike-rack', opener: 'the phone' },
  { kind: 'acton-nexus', opener: 'the server' },
] as const) {
  test(`a ride whose lock failed at the start is paid once ${opener} opens it`, async ({
    page,
    sandbox,
    signInAs,
  }) => {
    const failedUnlock: RentalReport = {
      bleUnlockFailed: true,
      earlyEndReported: true,
      earlyEndTags: ['failed_to_unlock'],
    };
    await page.addInitScript(
      kept => localStorage.setItem('rental_reports', kept),
      JSON.stringify({ [runningRentalId(kind)]: failedUnlock }),
    );
    await signInAs('Jonah');
    await page.goto(ridePath(kind));
    await unlockButton(page).click();
    await expect(page.getByText('Hardware unlocked')).toBeVisible();
    await button(page, 'End Rental').click();
    if (kind === 'bike-rack') {
      await page.getByRole('checkbox', { name: 'Have you removed all items?' }).click();
    }
    await expect.poll(() => sandbox.calls('endRental')).toHaveLength(1);
    const [end] = await sandbox.calls('endRental');
    expect(end?.body.early_end_report).toBeUndefined();
  });
}

test('a bike that support replaces during its ride is unlocked with its own lock', async ({
  page,
  sandbox,
  signInAs,
}) => {
  const replaceBy = async (kind: KindCode) => {
    const rentalId = runningRentalId('axa-lock-v2');
    await sandbox.change('rentals', rentalId, { unitGid: freeUnitGid(kind) });
    await leaveAndComeBack(page);
  };
  await signInAs('Jonah');
  await page.goto(ridePath('axa-lock-v2'));
  await button(page, 'Unlock Bike').click();
  await expect(button(page, 'Lock Bike')).toBeEnabled();
  await replaceBy('axa-lock-v2');
  await expect(button(page, 'Unlock Bike')).toBeEnabled();
  await replaceBy('omni-obl2');
  await unlockButton(page).click();
  await expect(page.getByText('Hardware unlocked')).toBeVisible();
});

test('a kayak that opens after its rider has gone home says so there', async ({
  page,
  signInAs,
}) => {
  await page.route(/unlockHardware/, async route => {
    await page.waitForURL('/');
    await route.continue();
  });
  await signInAs('Jonah');
  await page.goto(ridePath('kayak'));
  await unlockButton(page).click();
  await button(page, 'Back').click();
  await expect(page.getByText(/^Kayak \d+: Hardware unlocked/)).toBeInViewport();
});

test('a lock that stays silent can be opened at the next try', async ({
  page,
  phone,
  signInAs,
}) => {
  await page.clock.install();
  // In a window this wide and low, the map has to leave room for the lock.
  await page.setViewportSize({ width: 599, height: 420 });
  await signInAs('Jonah');
  await phone.setUp({ locks: { unlockOmni: ['silent', 'good'] } });
  await page.goto(ridePath('omni-obl2'));
  await unlockButton(page).click();
  await expect(unlockButton(page)).toBeHidden();
  await page.clock.fastForward(61_000);
  await expect(page.getByText('Omni lock timed out. Please try again.')).toBeVisible();
  expect(await phone.do(it => it.calls('disconnect').length)).toBe(1);

  await unlockButton(page).click();
  await page.clock.fastForward(1_000);
  await expect(page.getByText('Hardware unlocked')).toBeVisible();
});

test('a ride that cannot be loaded says so, and loads at the next try', async ({
  page,
  sandbox,
  signInAs,
}) => {
  await signInAs('Jonah');
  await sandbox.refuse('rental', { times: 4 });
  await page.goto(ridePath('kayak'));
  await page.getByRole('button', { name: 'Try Again' }).click();
  await expect(page.getByText('Rental Agreements')).toBeVisible();
});

for (const kind of ['kayak', 'axa-lock-v2'] as const) {
  test(`${kind}: a ride that was ended elsewhere shows what it cost`, async ({
    page,
    sandbox,
    signInAs,
  }) => {
    await signInAs('Jonah');
    await page.goto(ridePath(kind));
    await expect(page.getByText('Rental Agreements')).toBeVisible();
    const endedAt = new Date().toISOString();
    await sandbox.change('rentals', runningRentalId(kind), { endedAt });
    await leaveAndComeBack(page);
    await expect(page.getByText('Total Amount:')).toBeVisible();
    await expect(page.getByText('Rental Agreements')).toBeHidden();
  });
}

test('a voucher that was refused goes through at the next try; then another one is picked', async ({
  page,
  sandbox,
  signInAs,
}) => {
  const held = (code: string) => page.getByRole('checkbox', { name: code }).last();
  const type = async (code: string) => {
    await page.getByRole('textbox').fill(code);
    await button(page, 'Apply').click();
  };
  await signInAs('Theo');
  await page.goto('/');
  await button(page, `City Bike ${seededUnit('bike-2').number}`).click();
  await page.getByText('Add voucher.').click();
  await sandbox.refuse('applyCouponMidRental', { message: 'Not now' });
  await type('HELLO');
  await expect(page.getByText('Not now').first()).toBeVisible();
  await expect(held('HELLO')).not.toBeChecked();

  await sandbox.delay('applyCouponMidRental', 500);
  await button(page, 'Apply').dblclick();
  await expect(held('HELLO')).toBeChecked();
  await type('FREERIDE');
  await expect(held('FREERIDE')).toBeChecked();
  await held('HELLO').click();
  await expect(page.getByRole('textbox')).toBeHidden();
  await expect(page.getByText('Enjoy $2.00 off on your rental!')).toBeVisible();
  await expect.poll(() => sandbox.calls('applyCouponMidRental')).toHaveLength(4);
});

async function addVoucher(page: Page) {
  await page.getByText('Add voucher.').click();
  await page.getByRole('textbox').fill('HELLO');
  await button(page, 'Apply').click();
  // Waits for the toast: while it slides in, it can cover a button that the test clicks.
  await page.getByText('Voucher Applied').hover();
}

test('while the rider reads "Learn More", the lock may open and the voucher stays', async ({
  page,
  phone,
  sandbox,
  signInAs,
}) => {
  const pricing = { perk: { membership_id: settings.VEXO_ID }, currency: 'USD', taxPercent: 0 };
  await sandbox.change('rentals', runningRentalId('omni-obl2'), { pricing });
  await phone.setUp({ locks: { unlockOmni: ['silent'] } });
  await signInAs('Jonah');
  await page.goto(ridePath('omni-obl2'));
  await addVoucher(page);
  await unlockButton(page).click();
  await page.getByText('Learn More').click();
  await expect.poll(() => phone.do(it => it.calls('unlockOmni').length)).toBe(1);
  await phone.do(it => it.reportLock('unlocked'));
  await waitForToastToPass(page, 'Hardware unlocked');
  await button(page, 'Back').click();
  await expect(page.getByText('HELLO').first()).toBeVisible();
});

test('the service area covers a ride, which then still has its voucher', async ({
  page,
  signInAs,
}) => {
  await signInAs('Jonah');
  await page.goto(ridePath('axa-lock-v2'));
  await addVoucher(page);
  await page.getByText('Service Area').click();
  await expect(page.getByRole('button', { name: 'My location' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'End Rental' })).toBeHidden();
  await button(page, 'Back').click();
  await expect(page.getByText('HELLO').first()).toBeVisible();
});

test('a ride that is billed in euros costs euros from the start', async ({
  page,
  sandbox,
  signInAs,
}) => {
  const rate = { id: 'R1', base: 500, price_per_period: 800, period_duration: 3_600 };
  const coupon = { id: 'C1', code: 'THANKS', discount_type: 'money', discount: 300 } as const;
  const pricing = { rate, coupon, currency: 'EUR', taxPercent: 19 };
  await sandbox.change('rentals', runningRentalId('kayak'), { pricing });
  await signInAs('Jonah');
  await page.goto(ridePath('kayak'));
  await expect(page.getByText('€5.00 + €8.00 per 1 hour')).toBeVisible();
  await expect(page.getByText('Enjoy €3.00 off on your rental!')).toBeVisible();
});

test('from the home a ride is opened, and ended from its screen', async ({ page, signInAs }) => {
  await signInAs('Jonah');
  await page.goto('/');
  await button(page, `Beach Chair ${seededUnit(inUseCode('beach-chair')).number}`).click();
  await button(page, 'End Rental').click();
  await expect(page).toHaveURL(/\/endRental\//);
});

test('a name too long for its badge is written smaller, not cut off', async ({
  page,
  signInAs,
}) => {
  await signInAs('Jonah');
  await page.goto(ridePath('kingmeter-bike'));
  const name = page.getByText('Kingmeter Bike');
  await expect
    .poll(() => name.evaluate(({ scrollWidth, clientWidth }) => scrollWidth - clientWidth))
    .toBe(0);
});
