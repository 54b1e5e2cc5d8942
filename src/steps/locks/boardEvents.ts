import { Analytics } from '@/services/analytics';
import { LockModule } from '@/services/locks';
import type { Rental } from '@/services/records';

// Analytics of controller boards: each command to a board, and everything the phone reports meanwhile.

/** Either may be empty. */
export type BoardAddress = {
  /** Found by the screen. Preferred to `hardwareMac`. */
  resolvedMac: string;
  hardwareMac: string;
};

const platform = 'android';
const facts = ({ id }: Rental) => ({
  rental_id: id,
  platform,
  timestamp: new Date().toISOString(),
});

export function trackBoardAttempt(rental: Rental, { resolvedMac, hardwareMac }: BoardAddress) {
  void Analytics.track('Velkaro BLE Unlock Attempt', {
    ...facts(rental),
    mac_address: resolvedMac || hardwareMac || 'EMPTY',
    resolved_mac: resolvedMac || 'EMPTY',
    hardware_mac: hardwareMac || 'EMPTY',
    hardware_product: rental.hardware?.hardware_product_name ?? 'unknown',
    hardware_id: rental.hardware?.id ?? 'unknown',
  });
}

export function trackBoardPermission(rental: Rental, permission: 'granted' | 'refused') {
  void Analytics.track('Velkaro BLE Permission Result', {
    ...facts(rental),
    has_permission: permission === 'granted',
  });
}

/** Tracks each event of the lock module, until the returned function is called. */
export function trackBoardReports(rental: Rental, { resolvedMac, hardwareMac }: BoardAddress) {
  const stepFacts = () => ({ ...facts(rental), step_id: 'swingLock' });
  const listeners = [
    LockModule.addListener('onLockStateChange', ({ value }) => {
      void Analytics.track('Velkaro BLE Lock State Event', {
        ...stepFacts(),
        value: value || 'null',
      });
    }),
    LockModule.addListener('onConnectionStatusChanged', ({ value }) => {
      void Analytics.track('Velkaro BLE Connection Event', {
        ...stepFacts(),
        value: value || 'null',
      });
    }),
    LockModule.addListener('onBlePeripheralFound', ({ value }) => {
      void Analytics.track('Velkaro BLE Device Found', {
        ...stepFacts(),
        mac_found: value || 'null',
        target_mac: resolvedMac || hardwareMac || 'EMPTY',
      });
    }),
    LockModule.addListener('onChange', ({ value }) => {
      void Analytics.track('Velkaro BLE Native Log', { ...stepFacts(), message: value || 'null' });
    }),
  ];
  return () => listeners.forEach(listener => listener.remove());
}
