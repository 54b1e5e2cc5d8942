// How smoothly the map of a whole region moves under a rider's fingers.
import { storedRider } from './storedRider.mjs';

const FRAME_MS = 1000 / 60;

export async function measureMap(browser, app, slowdown) {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 }, hasTouch: true });
  const rider = await storedRider(({ seesRegion }) => seesRegion);
  await page.addInitScript(user => localStorage.setItem('user', user), rider);
  await page.goto(`${app}/map`);
  await page
    .getByRole('button', { name: /units: \d/ })
    .first()
    .waitFor();

  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  const frames = await recordFrames(page);
  await lookAround(page, devTools);
  const gaps = await frames.evaluate(times => times.slice(1).map((time, i) => time - times[i]));
  await page.close();

  const lost = gaps.reduce((sum, gap) => sum + Math.round(gap / FRAME_MS) - 1, 0);
  return { longestMs: Math.max(...gaps), lost, total: gaps.length + lost };
}

/** The times of all frames from now on. */
const recordFrames = page =>
  page.evaluateHandle(() => {
    const times = [];
    requestAnimationFrame(function record(time) {
      times.push(time);
      requestAnimationFrame(record);
    });
    return times;
  });

/** Zooms in until single units show, looks around and zooms out again. */
async function lookAround(page, devTools) {
  const touch = (type, ...points) =>
    devTools.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: points.map(([x, y], id) => ({ x, y, id })),
    });

  /** Moves fingers from one set of points to another, and lets the map come to rest. */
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
