const STEP_MS = 50;
const REST_MS = 3_000;
const offsets = [0, -2, 2, -2, 2, -1, 1, 0];
const durationMs = (offsets.length - 1) * STEP_MS + REST_MS;

/** A short sideways shake every few seconds. */
export const shake = {
  animationName: {
    ...Object.fromEntries(
      offsets.map((translateX, step) => [
        `${(step * STEP_MS * 100) / durationMs}%`,
        { transform: [{ translateX }] },
      ]),
    ),
    '100%': { transform: [{ translateX: 0 }] },
  },
  animationDuration: durationMs,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
} as const;
