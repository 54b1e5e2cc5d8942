export type Permission =
  | 'location'
  | 'backgroundLocation'
  | 'bluetoothConnect'
  | 'bluetoothScan'
  | 'camera';

/** After "denied" the app can ask again; "blocked" can be changed only in the system settings. */
export type PermissionAnswer = 'granted' | 'denied' | 'blocked' | 'unavailable' | 'limited';

export type PermissionAnswers = Partial<Record<Permission, PermissionAnswer>>;

export type PhonePermissions = {
  /** On Android, a blocked permission is also reported as "denied". */
  check(permissions: Permission[]): Promise<PermissionAnswers>;
  /** Shows the system's prompt for whatever is not granted yet. */
  ask(permissions: Exclude<Permission, 'backgroundLocation'>[]): Promise<PermissionAnswers>;
  /** Android only. Call this once location is granted: Android refuses to ask before. */
  askForBackgroundLocation(): Promise<PermissionAnswer>;
  /**
   * Call this once location is granted. iOS then asks the rider to share the exact position as well.
   * Returns whether they do. On Android the location permission includes that.
   */
  askForExactPosition(): Promise<boolean>;
  /** On Android, asks the rider to switch location services on. Rejects if they stay off. */
  switchLocationServicesOn(): Promise<void>;
};
