import type { NativeIntent } from 'expo-router';

import { rentalInLink } from './rentalInLink';

/**
 * What a link from another app opens by itself: the landing of a scanned code, or a unit's page.
 * Any other route could lead past the checks before it. A running rental is opened by
 * `useInitialIntent`, over the screen that the app starts with.
 */
export const openFromOutside: NonNullable<NativeIntent['redirectSystemPath']> = ({
  path: url,
  initial,
}) => {
  const path = url.replace(/^https?:\/\/[^/?#]*/i, '').replace(/^([a-z][\w.+-]*:)?\/*/i, '');
  const [, entry, query = ''] = /^(vexo|hardware\/[^/?#]+)\/?(\?[^#]*)?(#|$)/.exec(path) ?? [];

  if (entry && !rentalInLink(url)) return `/${entry}${query}`;
  return initial ? '/' : null;
};
