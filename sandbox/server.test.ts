import { createTRPCClient, httpBatchLink } from '@trpc/client';

import { addCredentials } from '@/services/procedures/addCredentials';
import type { AppRouter } from '@/services/procedures/contract';

import { SandboxClient } from './SandboxClient';
import { startSandbox } from './server';
import { gid } from './world/ids';
import { riderIds } from './world/riders';

const jonah = { phone: '8025550104', token: 'token-8025550104' };
const mara = { phone: '8025550101', token: 'token-8025550101' };
let server: Awaited<ReturnType<typeof startSandbox>>;

beforeAll(async () => {
  server = await startSandbox({ port: 0 });
});
afterAll(() => server.close());

/** Two clients for one world: one controls it, the other calls its procedures as the app does. */
function connectTo(world: string, rider = mara) {
  const url = server.origins.API;
  const headers = { 'sandbox-world': world };
  const link = httpBatchLink({ url: `${url}/api/trpc`, headers });
  return {
    sandbox: new SandboxClient({ url, world }),
    app: createTRPCClient<AppRouter>({ links: [addCredentials(rider), link] }),
  };
}

test('a change in one world is not seen in another', async () => {
  const [one, other] = [connectTo('one'), connectTo('other')];
  await one.sandbox.change('riders', riderIds.mara, { lastName: 'Moss' });

  expect(await one.app.userInfo.query()).toMatchObject({ fullName: 'Mara Moss' });
  expect(await other.app.userInfo.query()).toMatchObject({ fullName: 'Mara Ellison' });
  await one.sandbox.reset();
  expect(await one.app.userInfo.query()).toMatchObject({ fullName: 'Mara Ellison' });
});

test('a planned refusal hits only the next call, and every call can be read afterwards', async () => {
  const { sandbox, app } = connectTo('planned');
  await sandbox.refuse('userInfo', { message: 'Not now', code: 'CONFLICT', status: 409 });

  const [wallet, refused] = await Promise.allSettled([
    app.userWalletRoute.query(),
    app.userInfo.query(),
  ]);
  expect(refused).toMatchObject({
    reason: { message: 'Not now', data: { code: 'CONFLICT', cause: { statusCode: 409 } } },
  });
  expect(wallet.status).toBe('fulfilled');
  await app.userInfo.query();

  expect(await sandbox.calls('userInfo')).toEqual([mara, mara]);
  expect((await sandbox.requests()).map(({ calls }) => calls.length)).toEqual([2, 1]);
});

test('a start that arrives twice starts one rental, and the rider hears of a conflict', async () => {
  const { sandbox, app } = connectTo('twice');
  await sandbox.answerTwice('startRental');
  const start = app.startRental.mutate({
    language: 'en',
    body: {
      hardware_id: gid('unit', 1),
      user_id: riderIds.mara,
      unlock_hardware: false,
      retry_pending_charges: true,
    },
  });
  await expect(start).rejects.toMatchObject({ data: { code: 'CONFLICT' } });

  const query = { status: 'active', limit: 100 } as const;
  expect((await app.rental.query({ query })).data).toHaveLength(1);
});

test('an upload URL accepts only the type of file that it was signed for', async () => {
  const { sandbox, app } = connectTo('storage', jonah);
  const rentals = await app.rental.query({ query: { status: 'active', limit: 1 } });
  const address = await app.getEndRentalImageUploadUrlV2.mutate({
    language: 'en',
    rental_id: rentals.data?.[0]?.id ?? '',
  });
  const put = async (contentType: string) => {
    const headers = { 'content-type': contentType };
    const url = address.data?.upload_url ?? '';
    return (await fetch(url, { method: 'PUT', headers, body: '\x89PNG' })).status;
  };
  await sandbox.refuseUploads(503);

  expect(await put('image/png')).toBe(503);
  expect(await put('text/plain')).toBe(403);
  expect(await put('image/png')).toBe(200);
});

test('a call to the wrong host says where it belongs', async () => {
  const response = await fetch(`${server.origins.API}/user/v5/user/`);
  expect(response.status).toBe(421);
  expect(await response.text()).toContain(`belongs to REST set A at ${server.origins.A}`);
});
