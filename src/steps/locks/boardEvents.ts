import { useEffect, useEffectEvent } from 'react';

import type { EndRentalStepConfig } from '@/catalogue/endRental.types';
import { lockTraits } from '@/catalogue/locks';
import { Analytics } from '@/services/analytics';
import { LockModule } from '@/services/locks';
import type { Rental } from '@/services/records';

import { type LockAddress, macOf } from './lockAddress';

// Analytics of controller boards: each command to a board, and what the phone reports meanwhile.

const commonProperties = ({ id }: Rental) => ({
  rental_id: id,
  // Always "android", even on iPhones.
  platform: 'android',
  timestamp: new Date().toISOString(),
});

export function trackBoardAttempt(rental: Rental, address: LockAddress) {
  void Analytics.track('Velkaro BLE Unlock Attempt', {
    ...commonProperties(rental),
    mac_address: macOf(address) || 'EMPTY',
    resolved_mac: address.resolvedMac || 'EMPTY',
    hardware_mac: address.hardwareMac || 'EMPTY',
    hardware_product: rental.hardware?.hardware_product_name ?? 'unknown',
    hardware_id: rental.hardware?.id ?? 'unknown',
  });
}

export function trackBoardPermission(rental: Rental, permission: 'granted' | 'refused') {
  void Analytics.track('Velkaro BLE Permission Result', {
    ...commonProperties(rental),
    has_permission: permission === 'granted',
  });
}

/** Tracks what the lock module reports while a step with a controller board is shown. */
export function useTrackedBoardReports(
  { lock }: EndRentalStepConfig,
  rental: Rental,
  address: LockAddress,
) {
  const isBoard = lock && 'kind' in lock && lockTraits[lock.kind].isBoard;
  const trackReports = useEffectEvent(() => trackBoardReports(rental, macOf(address)));
  useEffect(
    () => (isBoard ? trackReports() : undefined),
    [isBoard, address.resolvedMac, address.hardwareMac],
  );
}

function trackBoardReports(rental: Rental, mac: string) {
  // In these events, each step with a controller board is called "swingLock".
  const properties = () => ({ ...commonProperties(rental), step_id: 'swingLock' });
  const listeners = [
    LockModule.addListener('onLockStateChange', ({ value }) => {
      const event = { ...properties(), value: value || 'null' };
      void Analytics.track('Velkaro BLE Lock State Event', event);
    }),
    LockModule.addListener('onConnectionStatusChanged', ({ value }) => {
      const event = { ...properties(), value: value || 'null' };
      void Analytics.track('Velkaro BLE Connection Event', event);
    }),
    LockModule.addListener('onBlePeripheralFound', ({ value }) => {
      const event = { ...properties(), mac_found: value || 'null', target_mac: mac || 'EMPTY' };
      void Analytics.track('Velkaro BLE Device Found', event);
    }),
    LockModule.addListener('onChange', ({ value }) => {
      const event = { ...properties(), message: value || 'null' };
      void Analytics.track('Velkaro BLE Native Log', event);
    }),
  ];
  return () => listeners.forEach(listener => listener.remove());
}
