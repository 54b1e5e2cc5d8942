import { router, type Href } from 'expo-router';

import { goHome, isHomeTab, isRentalInFront } from '../goHome';
import { rentalIdInLink } from './rentalIdInLink';

/** Opens an address over the current screen, or a tab in the dashboard that is already open. */
export function openAddress(address: string) {
  const [path = '', query] = address.replace(/^\/?(\(dashboard\))?\/?/, '/').split('?');
  const rentalId = rentalIdInLink(path);

  if (isHomeTab(path)) goHome(path, Object.fromEntries(new URLSearchParams(query)));
  // A ride does not open over its own start, return or report, which would not notice if the rider
  // opened the lock there.
  else if (!rentalId || !isRentalInFront(rentalId)) router.navigate(address as Href);
}
