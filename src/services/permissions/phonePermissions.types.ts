export type Permission = 'location' | 'backgroundLocation' | 'bluetoothConnect' | 'bluetoothScan';

/** "denied" can still be asked for; "blocked" can only be changed in the system settings. */
export type PermissionAnswer = 'granted' | 'denied' | 'blocked' | 'unavailable' | 'limited';

export type PermissionAnswers = Partial<Record<Permission, PermissionAnswer>>;

export type PhonePermissions = {
  check(permissions: Permission[]): Promise<PermissionAnswers>;
  /** Shows the system's prompt for whatever is not granted yet. */
  ask(permissions: Permission[]): Promise<PermissionAnswers>;
  /** Asks the rider to switch location services on if they are off; rejects if they stay off. */
  switchLocationServicesOn(): Promise<void>;
};
