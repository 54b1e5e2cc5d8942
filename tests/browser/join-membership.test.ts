import type { Page } from '@playwright/test';

import { membershipIds } from '../../sandbox/world/memberships';
import { expect, test } from './test';

const openOffer = (page: Page, membership: keyof typeof membershipIds) =>
  page.goto(`/membership/add/${membershipIds[membership]}`);

async function searchAndOpen(page: Page, name: string) {
  await page.goto('/membership');
  await page.getByRole('button', { name: 'Search for a Membership' }).click();
  await page.getByLabel('Membership Name').fill(name);
  await page.getByText(name, { exact: true }).click();
}

async function chooseFile(page: Page, document: string, name = 'scan #1?.pdf') {
  const chooser = page.waitForEvent('filechooser');
  await page
    .getByRole('button', { name: `Upload ${document}` })
    .last()
    .click();
  const file = { name, mimeType: 'application/pdf', buffer: Buffer.from(document) };
  await (await chooser).setFiles(file);
}

test('a rider joins by e-mail, after a wrong address and a wrong code', async ({
  page,
  sandbox,
  signInAs,
}) => {
  await signInAs('Ines');
  await searchAndOpen(page, 'Wenlock College');
  const address = page.getByLabel('Email Address');
  const next = page.getByRole('button', { name: 'Continue' });
  const boxes = page.getByLabel(/^Enter Email Code/);

  await next.click();
  await expect(page.getByText('Please enter your email address.')).toBeVisible();
  await address.fill('ines@elsewhere.example');
  await next.click();
  await expect(page.getByRole('alert').getByText(/domains: @wenlock/)).toBeVisible();
  await expect(address).toHaveValue('ines@elsewhere.example');
  expect(await sandbox.calls('addUserMembership')).toHaveLength(0);

  await address.fill('inse@wenlock.example');
  await page.getByLabel('Full Name').fill('Ines Moreau');
  // The phone loses the answer and sends the request again. A second code would make the first one wrong.
  await sandbox.answerTwice('addUserMembership');
  await next.click();
  await expect(page.getByText(/was sent to inse@wenlock.example/)).toBeVisible();
  expect(await sandbox.calls('addUserMembership')).toHaveLength(1);
  await page.getByRole('link', { name: 'Enter a different email address' }).click();
  await address.fill('ines@wenlock.example');
  await next.click();
  await expect(page.getByText(/was sent to ines@wenlock.example/)).toBeVisible();

  await expect(boxes.first()).toBeFocused();
  await page.keyboard.type('0000');
  await expect(page.getByText('Code Incorrect')).toBeVisible();
  await expect(boxes.last()).toHaveValue('0');
  await page.getByRole('button', { name: 'Resend code' }).click();
  await expect(page.getByText('Success!')).toBeVisible();

  // The phone loses the answer and sends the code again.
  await sandbox.answerTwice('verifyMembershipEmailCode');
  await boxes.first().fill((await sandbox.codeSentTo('ines@wenlock.example')) ?? '');
  await expect(page.getByText('Successfully added the membership')).toBeVisible();
  await expect(page).toHaveURL('/membership');
  await expect(page.getByText('Wenlock College')).toBeVisible();
  // The form is no longer below the list in the screen stack.
  await expect(page.getByText('Email Authorization Required')).toHaveCount(0);
  expect(await sandbox.calls('verifyMembershipEmailCode')).toHaveLength(2);
});

test('a wrong password can be corrected in its field, and the right one joins', async ({
  page,
  sandbox,
  signInAs,
}) => {
  await signInAs('Ines');
  await searchAndOpen(page, 'Ferry Crew');
  const password = page.getByLabel('Password', { exact: true });
  const confirm = page.getByRole('button', { name: 'Confirm' });

  await password.fill('Anchor');
  await confirm.click();
  await expect(page.getByText('Password Incorrect')).toBeVisible();
  await expect(password).toHaveValue('Anchor');
  await password.fill('anchor');
  await confirm.click();
  await expect(page.getByText('Successfully added the membership')).toBeVisible();
  await expect(page).toHaveURL('/membership/add');
  expect(await sandbox.calls('addUserMembership')).toHaveLength(2);
});

test('a free membership is joined with one press', async ({ page, signInAs }) => {
  await signInAs('Ines');
  await openOffer(page, 'free');
  await page.getByRole('button', { name: 'Join' }).click();
  await expect(page.getByText('Successfully added the membership')).toBeVisible();
});

test('required documents must be chosen, and two files of one name are stored apart', async ({
  page,
  sandbox,
  signInAs,
}) => {
  await signInAs('Ines');
  await openOffer(page, 'byApproval');

  await chooseFile(page, 'Proof of address', 'holiday.pdf');
  await chooseFile(page, 'Photo ID');
  await page.getByRole('button', { name: 'Delete holiday.pdf' }).click();
  await page.getByRole('button', { name: 'Request Access' }).click();
  const submit = page.getByRole('button', { name: 'Submit Documents' });
  await submit.click();
  await expect(page.getByText('Missing Required Documents')).toBeVisible();
  expect(await sandbox.calls('addUserMembership')).toHaveLength(0);

  await chooseFile(page, 'Proof of address');
  await submit.click();
  await expect(page.getByText('Request Sent')).toBeVisible();
  const requests = await sandbox.requests();
  const record = requests.find(
    ({ method, path }) => method === 'PUT' && path.endsWith('/documents'),
  );
  expect(record?.status).toBe(200);
  expect(record?.body).toEqual({
    documents_url: [
      { name: 'Photo ID', url: expect.stringMatching(/\/scan%20%231%3F\.pdf$/) },
      { name: 'Proof of address', url: expect.stringMatching(/\/scan%20%231%3F-2\.pdf$/) },
    ],
  });
});

test('a rider hears that the documents of a request were not stored, and can send them again', async ({
  page,
  sandbox,
  signInAs,
}) => {
  async function request() {
    await openOffer(page, 'byApproval');
    await chooseFile(page, 'Photo ID');
    await chooseFile(page, 'Proof of address');
    await page.getByRole('button', { name: 'Request Access' }).click();
  }
  await signInAs('Ines');
  await sandbox.refuseUploads(500);
  await request();
  await expect(page.getByText('Request Sent')).toBeVisible();
  await expect(page.getByText(/please email support@/)).toBeVisible();

  await request();
  await expect(page.getByText('Request Sent')).toBeVisible();
  const requests = await sandbox.requests();
  expect(requests.some(({ path }) => path.endsWith('/documents'))).toBe(true);
});

test('a subscription whose answer gets lost is paid once', async ({ page, sandbox, signInAs }) => {
  await signInAs('Mara');
  await openOffer(page, 'priced');
  await page.getByRole('radio', { name: '$110.00 / 1 year' }).click();
  await sandbox.answerTwice('addUserMembership');
  await page.getByRole('button', { name: 'Subscribe' }).click();
  await expect(page.getByText('Successfully added the membership')).toBeVisible();
  await page.goto(`/membership/${membershipIds.priced}`);
  await expect(page.getByText('$110.00 / year')).toBeVisible();

  await openOffer(page, 'priced');
  await expect(page.getByText('You are currently subscribed to this membership.')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Subscribe' })).toBeHidden();
});

test('a rider who leaves a purchase before its answer and comes back pays once', async ({
  page,
  sandbox,
  signInAs,
}) => {
  await signInAs('Mara');
  await page.goto('/membership/add');
  const found = page.getByRole('button', { name: 'City Bikes Plus' });
  const subscribe = page.getByRole('button', { name: 'Subscribe' });
  await page.route(/addUserMembership/, async route => {
    await page.getByRole('button', { name: 'Back' }).filter({ visible: true }).click();
    await found.click();
    await expect(subscribe).toBeDisabled();
    await route.continue();
  });
  await found.click();
  await subscribe.click();
  await expect(page.getByText('You are currently subscribed to this membership.')).toBeVisible();
  await expect(subscribe).toBeHidden();
  expect(await sandbox.calls('addUserMembership')).toHaveLength(1);
});

test('a request that already waits for the administrator can be sent again', async ({
  page,
  signInAs,
}) => {
  await signInAs('Wanda');
  await openOffer(page, 'byApproval');
  await chooseFile(page, 'Photo ID');
  await chooseFile(page, 'Proof of address');
  await page.getByRole('button', { name: 'Request Access' }).click();
  await expect(page.getByText(/has been sent to the administrator/)).toBeVisible();
});

test('a rider who waits for an e-mail code can change the address', async ({
  page,
  sandbox,
  signInAs,
}) => {
  await signInAs('Wanda');
  await page.goto('/membership');
  await page.getByRole('button', { name: /^Wenlock College/ }).click();
  await page.getByRole('link', { name: 'Enter a different email address' }).click();
  await page.getByLabel('Email Address').fill('w.kowal@wenlock.example');
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByText(/was sent to w.kowal@wenlock.example/)).toBeVisible();

  await page.getByRole('button', { name: 'Resend code' }).click();
  // The request with the new address is refused as a duplicate, and then repeated for another code.
  await expect.poll(() => sandbox.calls('addUserMembership')).toHaveLength(3);
  const [request, ...repeated] = (await sandbox.calls('addUserMembership')).map(({ body }) => body);
  const resend = { ...request, full_name: '', resend: true };
  expect(repeated).toEqual([resend, resend]);
});

test('the right code can be typed over one that was refused', async ({ page, signInAs }) => {
  await signInAs('Wanda');
  await page.goto('/membership');
  await page.getByRole('button', { name: /^Wenlock College/ }).click();
  const boxes = page.getByLabel(/^Enter Email Code/);
  await expect(boxes.first()).toBeFocused();
  await page.keyboard.type('4117');
  await expect(page.getByText('Code Incorrect')).toBeVisible();
  await boxes.first().click();
  for (const [index, digit] of Array.from('4711').entries()) {
    await expect(boxes.nth(index)).toBeFocused();
    await page.keyboard.press(digit);
  }
  await expect(page.getByText('Successfully added the membership')).toBeVisible();
});

test('a rider hears that there is no network, and can try again', async ({
  page,
  context,
  sandbox,
  signInAs,
}) => {
  const noAnswer = page.getByText(/connected to the internet/);
  await signInAs('Ines');
  await sandbox.refuse('membership', { times: 50 });
  await openOffer(page, 'free');
  await expect(noAnswer).toBeVisible();
  await sandbox.reset();
  await page.getByRole('button', { name: 'Try Again' }).click();

  const join = page.getByRole('button', { name: 'Join' });
  await expect(join).toBeVisible();
  await context.setOffline(true);
  await join.click();
  await expect(noAnswer).toBeVisible();
  await context.setOffline(false);
  await join.click();
  await expect(page.getByText('Successfully added the membership')).toBeVisible();
});

test('a rider without a card hears why a subscription fails', async ({ page, signInAs }) => {
  await signInAs('Ines');
  await openOffer(page, 'priced');
  const subscribe = page.getByRole('button', { name: 'Subscribe' });
  await subscribe.click();
  await expect(page.getByText('An error occurred. Please try again later')).toBeVisible();
  await expect(page.getByText('Error adding payment method')).toBeVisible();
  await expect(subscribe).toBeEnabled();
});
