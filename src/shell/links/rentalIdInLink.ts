/** The id in a link to a running rental, on any host. Links with "axa/" lead to steps within a rental. */
export function rentalIdInLink(url: string) {
  return /rentalDetails\/active\/(?!axa\/)([^/?]+)/.exec(url)?.[1];
}
