type Moment = readonly [seconds: number, value: number];

/** The value at a time, moving gently from moment to moment and resting before and after them. */
export function along(time: number, ...moments: readonly Moment[]) {
  const last = moments.findLast(([seconds]) => seconds <= time);
  const next = moments.find(([seconds]) => seconds > time);
  if (!last || !next) return (last ?? next)?.[1] ?? 0;
  const how = (time - last[0]) / (next[0] - last[0]);
  return last[1] + (next[1] - last[1]) * how * how * (3 - 2 * how);
}
