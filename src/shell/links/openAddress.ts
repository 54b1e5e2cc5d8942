import { router, type Href } from 'expo-router';

import { goHome, isHomeTab } from '../goHome';

/** Opens an address over what the rider sees. A tab opens in the dashboard that is there. */
export function openAddress(address: Href) {
  const [path = '', query] =
    typeof address === 'string' ? address.replace(/^\/?(\(dashboard\))?\/?/, '/').split('?') : [];

  if (isHomeTab(path)) goHome(path, Object.fromEntries(new URLSearchParams(query)));
  else router.navigate(address);
}
