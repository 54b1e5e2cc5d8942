/** Opens the app's page in the phone's settings. */
export type OpenSystemSettings = () => Promise<void>;
