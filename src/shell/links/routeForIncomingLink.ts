import type { NativeIntent } from 'expo-router';

import { Analytics } from '@/services/analytics';
import { readUserAtLaunch } from '@/services/auth/storedUser';

import { rentalIdInLink } from './rentalIdInLink';

/**
 * The route that a link from another app may open: the page of a scanned code or of a unit. Other links
 * give null, since their routes could skip checks. `useInitialIntent` opens links to running rentals.
 */
export const routeForIncomingLink: NonNullable<NativeIntent['redirectSystemPath']> = ({
  path: url,
  initial,
}) => {
  const path = url.replace(/^https?:\/\/[^/?#]*/i, '').replace(/^([a-z][\w.+-]*:)?\/*/i, '');
  // An id must not contain a "\": the router reads it as a "/", and would open another route.
  const [, route, query = ''] = /^(vexo|hardware\/[\w-]+)\/?(\?[^#]*)?(#|$)/.exec(path) ?? [];

  if (!route || rentalIdInLink(url)) return initial ? chooseFirstScreen() : null;

  const params = new URLSearchParams(query);
  // Anybody can write a link, and this parameter would show an error message in the platform's name.
  params.delete('error_code');
  return params.toString() ? `/${route}?${params}` : `/${route}`;
};

/** The route group that the root layout shows first. */
export const launch: { group?: '(auth)' | '(dashboard)' } = {};

/**
 * Sets `launch.group` instead of returning a route: to open that, the router would search all routes, and
 * the redirect from "/" would render the app twice.
 */
async function chooseFirstScreen() {
  const user = await readUserAtLaunch();
  launch.group = user.userToken ? '(dashboard)' : '(auth)';
  if (user.userToken) void Analytics.identify(user.phone);
  return null;
}
