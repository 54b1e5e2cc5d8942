/** Links that open this app from another one. */
export type IncomingLinks = {
  launchLink(): Promise<string | null>;
  /** Calls `listener` for every link that arrives while the app runs. Returns a function to stop it. */
  onLink(listener: (url: string) => void): () => void;
};
