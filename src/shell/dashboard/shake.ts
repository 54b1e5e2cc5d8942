const STEP_MS = 50;
const REST_MS = 3_000;
const offsets = [0, -2, 2, -2, 2, -1, 1, 0];

export const SHAKE_MS = (offsets.length - 1) * STEP_MS + REST_MS;

/** Interpolates the progress of `useLoop` into a short sideways shake with a long rest after it. */
export const shake = {
  inputRange: [...offsets.map((_, step) => (step * STEP_MS) / SHAKE_MS), 1],
  outputRange: [...offsets, 0],
};
