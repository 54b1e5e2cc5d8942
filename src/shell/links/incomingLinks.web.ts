import type { IncomingLinks } from './incomingLinks.types';

/** In browsers, the router itself opens all links. */
export const incomingLinks: IncomingLinks = {
  launchLink: async () => null,
  onLink: () => () => {},
};
