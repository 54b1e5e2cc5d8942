import type { IncomingLinks } from './incomingLinks.types';

/** In a browser a link is an address, and the router opens it. */
export const incomingLinks: IncomingLinks = {
  launchLink: async () => null,
  onLink: () => () => {},
};
