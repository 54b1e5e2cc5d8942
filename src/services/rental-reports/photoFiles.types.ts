/** Copies of photos that stay on the phone after the app is closed. Each function can reject. */
export type PhotoFiles = {
  add: (name: string, uri: string) => Promise<void>;
  /** The copy's URI, which is valid until the app is closed. */
  find: (name: string) => Promise<string | undefined>;
  remove: (name: string) => Promise<void>;
  clear: () => Promise<void>;
};
