/** New versions of the app's script, without a visit to the store. */
export type UpdateService = {
  /** False where somebody else chooses the version, as in a preview or development client. */
  mayApply: boolean;
  isUpdateAvailable(): Promise<boolean>;
  fetchUpdate(): Promise<unknown>;
  /** Starts the app again, with the fetched update. */
  reload(): Promise<void>;
};
