import { Analytics } from '@/services/analytics';
import { LockModule } from '@/services/locks';
import type { Rental } from '@/services/records';

// Controller boards are measured closely: what the phone was asked, and everything it says.

export type BoardAddress = {
  /** The one that the screen found; it comes first. */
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

export function trackBoardPermission(rental: Rental, has_permission: boolean) {
  void Analytics.track('Velkaro BLE Permission Result', { ...facts(rental), has_permission });
}

/** Records what the phone says about locks, until the returned function is called. */
export function trackBoardReports(rental: Rental, { resolvedMac, hardwareMac }: BoardAddress) {
  const step = () => ({ ...facts(rental), step_id: 'swingLock' });
  const listeners = [
    LockModule.addListener('onLockStateChange', ({ value }) => {
      void Analytics.track('Velkaro BLE Lock State Event', { ...step(), value: value || 'null' });
    }),
    LockModule.addListener('onConnectionStatusChanged', ({ value }) => {
      void Analytics.track('Velkaro BLE Connection Event', { ...step(), value: value || 'null' });
    }),
    LockModule.addListener('onBlePeripheralFound', ({ value }) => {
      void Analytics.track('Velkaro BLE Device Found', {
        ...step(),
        mac_found: value || 'null',
        target_mac: resolvedMac || hardwareMac || 'EMPTY',
      });
    }),
    LockModule.addListener('onChange', ({ value }) => {
      void Analytics.track('Velkaro BLE Native Log', { ...step(), message: value || 'null' });
    }),
  ];
  return () => listeners.forEach(listener => listener.remove());
}
