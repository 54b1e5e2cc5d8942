import { createStoredUser } from './createStoredUser.mjs';

const FRAME_MS = 1000 / 60;

/** Pans and zooms a map with thousands of units, and counts the frames that were late. */
export async function measureMap(browser, appUrl, cpuSlowdown) {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 }, hasTouch: true });
  const storedUser = await createStoredUser(({ seesRegion }) => seesRegion);
  await page.addInitScript(user => localStorage.setItem('user', user), storedUser);
  await page.goto(`${appUrl}/map`);
  await page
    .getByRole('button', { name: /units: \d/ })
    .first()
    .waitFor();

  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: cpuSlowdown });
  const frameTimes = await recordFrameTimes(page);
  await panAndZoom(page, devTools);
  const gapsMs = await frameTimes.evaluate(times =>
    times.slice(1).map((time, index) => time - times[index]),
  );
  await page.close();

  const lost = gapsMs.reduce((sum, gapMs) => sum + Math.round(gapMs / FRAME_MS) - 1, 0);
  return { longestMs: Math.max(...gapsMs), lost, total: gapsMs.length + lost };
}

/** Returns a handle to an array in the page, which gets the time of each frame from now on. */
const recordFrameTimes = page =>
  page.evaluateHandle(() => {
    const times = [];
    requestAnimationFrame(function record(time) {
      times.push(time);
      requestAnimationFrame(record);
    });
    return times;
  });

/** Zooms in until single units show, pans to and fro, and zooms out again. */
async function panAndZoom(page, devTools) {
  const touch = (type, ...points) =>
    devTools.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: points.map(([x, y], id) => ({ x, y, id })),
    });

  /** Moves one or more fingers between two sets of points, and waits until the map stands still. */
  async function swipe(from, to) {
    const STEPS = 20;
    await touch('touchStart', ...from);
    for (let step = 1; step <= STEPS; step++) {
      const between = (a, b) => a + ((b - a) * step) / STEPS;
      await touch(
        'touchMove',
        ...from.map(([x, y], finger) => [between(x, to[finger][0]), between(y, to[finger][1])]),
      );
      await page.waitForTimeout(FRAME_MS);
    }
    await touch('touchEnd');
    await page.waitForTimeout(1_500);
  }

  const together = [
    [155, 400],
    [235, 400],
  ];
  const apart = [
    [95, 400],
    [295, 400],
  ];
  await swipe(together, apart);
  await swipe([[300, 600]], [[100, 300]]);
  await swipe([[100, 300]], [[300, 600]]);
  await swipe(together, apart);
  await swipe([[300, 600]], [[100, 300]]);
  for (let time = 0; time < 4; time++) await swipe(apart, together);
}
