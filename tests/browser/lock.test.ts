import { expect, test, workbenchUrl } from './test';

test('a simulated lock opens, stays silent and refuses, as planned', async ({ page, phone }) => {
  await page.clock.install();
  await page.goto(workbenchUrl('/lock'));
  await phone.do(it => it.planLock('unlock', 'good', 'silent', 'refused'));
  const unlock = page.getByRole('button', { name: 'Unlock' });

  await unlock.click();
  await expect(page.getByText('The lock said: unlocked')).toBeVisible();

  await unlock.click();
  await expect.poll(() => phone.do(it => it.calls('unlock').length)).toBe(2);
  await page.clock.runFor(1_500);
  await expect(page.getByText('The lock said: nothing')).toBeVisible();

  await unlock.click();
  await expect(page.getByText('The lock refused the command')).toBeVisible();
});

test("the phone's script outlives a reload", async ({ page, phone }) => {
  await page.goto(workbenchUrl('/lock'));
  await phone.do(it => it.planLock('unlock', 'refused'));
  await page.reload();
  await page.getByRole('button', { name: 'Unlock' }).click();
  await expect(page.getByText('The lock refused the command')).toBeVisible();
});
