/** Updates of the app's JavaScript, which come without a new version in the store. */
export type UpdateService = {
  /** False in preview and development clients, in which the developer chooses the version. */
  mayApply: boolean;
  isUpdateAvailable(): Promise<boolean>;
  fetchUpdate(): Promise<unknown>;
  /** Restarts the app with the fetched update. */
  reload(): Promise<void>;
};
