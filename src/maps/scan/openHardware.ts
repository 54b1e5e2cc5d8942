import { router } from 'expo-router';

import { goHome } from '@/shell/goHome';

/** Opens a unit's screen. From there, the back button leads to the home tab, not to the scanner. */
export function openHardware(id: string) {
  goHome();
  router.push({ pathname: '/hardware/[id]', params: { id } });
}
