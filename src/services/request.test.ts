import { failureText } from '@/services/analytics/failureDetails';

import { request } from './request';

test('a request that nobody answers is aborted after 20 seconds', async () => {
  jest.useFakeTimers();
  const fetch = jest.fn((_address: string, _options: RequestInit) => new Promise(() => {}));
  global.fetch = fetch as unknown as typeof global.fetch;

  const failure = expect(request('https://dead.example')).rejects.toThrow(
    'connected to the internet',
  );
  await jest.advanceTimersByTimeAsync(20_000);
  await failure;
  expect(fetch.mock.lastCall?.[1].signal?.aborted).toBe(true);
});

test.each([
  { answer: async () => Promise.reject(new TypeError('Unknown host')), measured: 'Unknown host' },
  { answer: async () => new Response('<h1>Wi-Fi</h1>'), measured: 'not valid JSON' },
])('riders read to check the internet, and analytics "$measured"', async ({ answer, measured }) => {
  global.fetch = jest.fn(answer);
  const error = await request('https://dead.example')
    .then(({ json }) => json())
    .catch((reason: unknown) => reason);
  expect(String(error)).toContain('connected to the internet');
  expect(failureText(error)).toContain(measured);
});
