export type Permission = 'location' | 'backgroundLocation' | 'bluetoothConnect' | 'bluetoothScan';

/** "denied" can still be asked for; "blocked" can only be changed in the system settings. */
export type PermissionAnswer = 'granted' | 'denied' | 'blocked' | 'unavailable' | 'limited';

export type PermissionAnswers = Partial<Record<Permission, PermissionAnswer>>;

export type PhonePermissions = {
  check(permissions: Permission[]): Promise<PermissionAnswers>;
  /** Shows the system's prompt for whatever is not granted yet. */
  ask(permissions: Permission[]): Promise<PermissionAnswers>;
  /**
   * Asks for the exact position where the location is granted, and answers whether the phone tells
   * it. On Android that is one permission; iPhones have a switch of its own for it.
   */
  askForExactPosition(): Promise<boolean>;
  /** Asks the rider to switch location services on if they are off; rejects if they stay off. */
  switchLocationServicesOn(): Promise<void>;
};
