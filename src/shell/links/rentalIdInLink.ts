/** The id in a link to a running rental, on any host. Ignores "axa/" links, which open steps of a rental. */
export function rentalIdInLink(url: string) {
  return /rentalDetails\/active\/(?!axa\/)([^/?]+)/.exec(url)?.[1];
}
