import { withServerTimeout, withTimeout } from './withTimeout';

test.each([
  { slow: 'a camera or a lock', limit: withTimeout, blamesInternet: false },
  { slow: 'a server', limit: withServerTimeout, blamesInternet: true },
])('the rider is told what was slow: $slow', async ({ limit, blamesInternet }) => {
  const failure = await limit(new Promise(() => {}), 1).catch((error: Error) => error.message);
  expect(String(failure).includes('internet')).toBe(blamesInternet);
});
