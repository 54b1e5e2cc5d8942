type Moment = readonly [seconds: number, value: number];

/** Returns an animated value at a time, which changes smoothly between the given moments. */
export function animate(time: number, ...moments: readonly Moment[]) {
  const last = moments.findLast(([seconds]) => seconds <= time);
  const next = moments.find(([seconds]) => seconds > time);
  if (!last || !next) return (last ?? next)?.[1] ?? 0;
  const progress = (time - last[0]) / (next[0] - last[0]);
  return last[1] + (next[1] - last[1]) * progress * progress * (3 - 2 * progress);
}
