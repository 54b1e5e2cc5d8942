import { getProcedureClient } from './getProcedureClient';

const credentials = { phone: '+15550100', token: 'token' };

test('queries are batched, but never into a URL that is too long for servers', async () => {
  const addresses: string[] = [];
  global.fetch = jest.fn(async (address: string) => {
    addresses.push(address);
    const input = new URL(address).searchParams.get('input') ?? '{}';
    const calls = Object.values(JSON.parse(input) as Record<string, { stationId: string }>);
    const answers = calls.map(({ stationId }) => ({ result: { data: { url: stationId } } }));
    return new Response(JSON.stringify(answers));
  }) as unknown as typeof fetch;

  const stations = Array.from({ length: 100 }, (_, index) => `station-${index}`);
  const client = getProcedureClient(credentials);
  const icons = await Promise.all(
    stations.map(stationId => client.stationIcon.query({ stationId })),
  );

  expect(icons.map(({ url }) => url)).toEqual(stations);
  expect(addresses.length).toBeLessThan(5);
  expect(Math.max(...addresses.map(address => address.length))).toBeLessThan(8_192);
});

test.each([
  { network: 'never answers', answer: () => new Promise<Response>(() => {}) },
  { network: 'is missing', answer: () => Promise.reject(new TypeError('Failed to fetch')) },
  { network: 'wants a sign-in of its own', answer: async () => new Response('<h1>Wi-Fi</h1>') },
  {
    network: 'reaches only a gateway',
    answer: async () => new Response('{"message":"Timed out"}', { status: 504 }),
  },
])('when the network $network, a call fails with a message for the rider', async ({ answer }) => {
  jest.useFakeTimers();
  global.fetch = jest.fn(answer);
  const failure = getProcedureClient(credentials)
    .getLegal.query()
    .catch((error: Error) => error.message);

  await jest.advanceTimersByTimeAsync(30_000);
  expect(await failure).toContain('connected to the internet');
  jest.useRealTimers();
});

const refusal = { error: { message: '[HARDWARE_OFFLINE] It sleeps', code: -32603, data: {} } };
test.each([
  { calls: 'one call', answer: [refusal] },
  { calls: 'a whole batch', answer: refusal },
])('a server error for $calls reaches the caller at any HTTP status', async ({ answer }) => {
  global.fetch = jest.fn(async () => new Response(JSON.stringify(answer), { status: 503 }));
  await expect(getProcedureClient(credentials).getLegal.query()).rejects.toThrow('It sleeps');
});

test('a rental ends also when its rider locks an Android phone, which stops all timers', async () => {
  jest.useFakeTimers();
  const send = jest.fn(async () => Response.json([{ result: { data: { id: 'R1' } } }]));
  global.fetch = send as unknown as typeof fetch;
  const client = getProcedureClient(credentials);

  // An early end waits for its photo.
  const photo = { rental_id: 'R1', category: 'early_end_photo', image_id: 'I1' };
  await client.confirmDataImage.mutate({ language: 'en', body: photo });
  const ended = client.endRental.mutate({ rental_id: 'R1', body: { type: 'user' } });
  expect(await ended).toEqual({ id: 'R1' });
  expect(send).toHaveBeenCalledWith(
    expect.stringMatching(/\/endRental\?batch=1$/),
    expect.objectContaining({
      method: 'POST',
      body: JSON.stringify({ 0: { ...credentials, rental_id: 'R1', body: { type: 'user' } } }),
    }),
  );
  jest.useRealTimers();
});

test('rates that come without data are null, and terms are an empty text', async () => {
  global.fetch = jest.fn(async () => new Response('[{"result":{}}]'));
  const client = getProcedureClient(credentials);
  expect(await client.getSystemRates.query({ system_id: 'S1' })).toBeNull();
  expect(await client.systemTos.query({ system_id: 41 })).toBe('');
});
