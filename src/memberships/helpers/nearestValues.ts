/** The smallest value that is not below the target. Sorts the caller's array. */
export function getClosestIndexAboveTarget(values: number[], target: number) {
  return values.sort((a, b) => a - b).find(value => value >= target);
}

/** The largest value that is not above the target. Sorts the caller's array. */
export function getClosestIndexBelowTarget(values: number[], target: number) {
  return values.sort((a, b) => b - a).find(value => value <= target);
}
