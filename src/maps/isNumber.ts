/** For values from a server, which may send null or a text instead of a number. */
export function isNumber(value: unknown): value is number {
  return typeof value === 'number' && !Number.isNaN(value);
}
