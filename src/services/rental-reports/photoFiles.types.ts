/** Copies of photos that outlive the app's run. Any of these functions can fail. */
export type PhotoFiles = {
  /** Copies the file at `uri`. */
  add: (name: string, uri: string) => Promise<void>;
  /** The copy's URI, which is valid until the app is closed. */
  find: (name: string) => Promise<string | undefined>;
  remove: (name: string) => Promise<void>;
  clear: () => Promise<void>;
};
