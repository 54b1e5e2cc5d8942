type Moment = readonly [seconds: number, value: number];

/** The value at a time, moving gently from moment to moment and resting before and after them. */
export function along(time: number, ...moments: readonly Moment[]) {
  const next = moments.findIndex(([seconds]) => seconds > time);
  const [start, from] = moments.at(next === -1 ? -1 : Math.max(next - 1, 0)) ?? [0, 0];
  const [end, to] = moments.at(next) ?? [0, 0];
  if (end <= start || time <= start) return from;
  const how = (time - start) / (end - start);
  return from + (to - from) * how * how * (3 - 2 * how);
}
