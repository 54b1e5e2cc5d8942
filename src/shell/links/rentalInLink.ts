/**
 * The running rental that a link names, whatever stands before it. The addresses under "axa/" are
 * steps within a rental.
 */
export function rentalInLink(url: string) {
  return /rentalDetails\/active\/(?!axa\/)([^/?]+)/.exec(url)?.[1];
}
