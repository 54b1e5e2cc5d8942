import { request } from './request';

test('a request that nobody answers makes room for the next one', async () => {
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
