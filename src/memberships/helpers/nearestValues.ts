/** The smallest value from the target up. Sorts the caller's list. */
export function getClosestIndexAboveTarget(values: number[], target: number) {
  return values.sort((a, b) => a - b).find(value => value >= target);
}

/** The largest value from the target down. Sorts the caller's list. */
export function getClosestIndexBelowTarget(values: number[], target: number) {
  return values.sort((a, b) => b - a).find(value => value <= target);
}
