import { router, type Href } from 'expo-router';

import { goHome, isHomeTab, isInFront } from '../goHome';
import { rentalInLink } from './rentalInLink';

/**
 * Opens an address over what the rider sees. A tab opens in the dashboard that is there. A ride whose
 * unlocking, return, check or report is in front stays away: its lock could be opened there, unheard.
 */
export function openAddress(address: string) {
  const [path = '', query] = address.replace(/^\/?(\(dashboard\))?\/?/, '/').split('?');
  const rentalId = rentalInLink(path);

  if (isHomeTab(path)) goHome(path, Object.fromEntries(new URLSearchParams(query)));
  else if (!rentalId || !isInFront(rentalId)) router.navigate(address as Href);
}
