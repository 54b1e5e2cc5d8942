import type { NativeIntent } from 'expo-router';

import { Analytics } from '@/services/analytics';
import { readUserAtLaunch } from '@/services/auth/storedUser';

import { rentalInLink } from './rentalInLink';

/**
 * What a link from another app opens by itself: the landing of a scanned code, or a unit's page.
 * Any other route could lead past the checks before it, as could an id with a "\" in it: the router
 * reads that as a "/". A running rental is opened by `useInitialIntent`, over the screen that the app
 * starts with.
 */
export const openFromOutside: NonNullable<NativeIntent['redirectSystemPath']> = ({
  path: url,
  initial,
}) => {
  const path = url.replace(/^https?:\/\/[^/?#]*/i, '').replace(/^([a-z][\w.+-]*:)?\/*/i, '');
  const [, entry, query = ''] = /^(vexo|hardware\/[\w-]+)\/?(\?[^#]*)?(#|$)/.exec(path) ?? [];

  if (!entry || rentalInLink(url)) return initial ? startOnFirstScreen() : null;

  const choices = new URLSearchParams(query);
  // Why a start failed is for the platform's own messages to say. Anybody can write a link.
  choices.delete('error_code');
  return choices.toString() ? `/${entry}?${choices}` : `/${entry}`;
};

/** The group of screens that a phone starts with. */
export const launch: { group?: '(auth)' | '(dashboard)' } = {};

/**
 * The launch route would draw the app once more to lead the rider to the same screens, and to open
 * an address the router first goes through all the app's routes. So the root layout is told.
 */
async function startOnFirstScreen() {
  const user = await readUserAtLaunch();
  launch.group = user.userToken ? '(dashboard)' : '(auth)';
  if (user.userToken) void Analytics.identify(user.phone);
  return null;
}
