import { router, type Href } from 'expo-router';

import { goHome, isTabPath, isRentalInFront } from '../goHome';
import { rentalIdInLink } from './rentalIdInLink';

/** Opens an address over the current screen. For a tab's address, the dashboard shows that tab instead. */
export function openAddress(address: string) {
  const [path = '', query] = address.replace(/^\/?(\(dashboard\))?\/?/, '/').split('?');
  const rentalId = rentalIdInLink(path);

  if (isTabPath(path)) goHome(path, Object.fromEntries(new URLSearchParams(query)));
  // Don't open a ride's screen over another screen of the same rental: if the rider opened the lock there,
  // the screen below would not notice.
  else if (!rentalId || !isRentalInFront(rentalId)) router.navigate(address as Href);
}
