import { router } from 'expo-router';

import { goHome } from '@/shell/goHome';

/** Opens a unit's screen in place of the scan tab: back leads home from there. */
export function openHardware(id: string) {
  goHome();
  router.push({ pathname: '/hardware/[id]', params: { id } });
}
