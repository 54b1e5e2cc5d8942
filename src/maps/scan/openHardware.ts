import { router } from 'expo-router';

/**
 * Puts a unit's screen in place of the scan tab. Below it stays the dashboard alone, also when a
 * link had opened the scan tab over other screens: back leads home from there.
 */
export function openHardware(id: string) {
  if (router.canDismiss()) router.dismissAll();
  router.dismissTo('/(dashboard)');
  router.push({ pathname: '/hardware/[id]', params: { id } });
}
