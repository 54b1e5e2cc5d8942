import { inTime, serverInTime } from './inTime';

test.each([
  { slow: 'a camera or a lock', limit: inTime, blamesInternet: false },
  { slow: 'a server', limit: serverInTime, blamesInternet: true },
])('the rider is told what was slow: $slow', async ({ limit, blamesInternet }) => {
  const failure = await limit(new Promise(() => {}), 1).catch((error: Error) => error.message);
  expect(String(failure).includes('internet')).toBe(blamesInternet);
});
