/** Keeps photos on the phone, also when the app is closed. Any of these can fail. */
export type PhotoShelf = {
  /** Keeps a copy by this name. */
  keep: (name: string, uri: string) => Promise<void>;
  /** The copy's address, good until the app is closed. */
  find: (name: string) => Promise<string | undefined>;
  remove: (name: string) => Promise<void>;
  clear: () => Promise<void>;
};
