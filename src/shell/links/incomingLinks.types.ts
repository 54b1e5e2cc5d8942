/** Links from other apps. */
export type IncomingLinks = {
  /** The link that started the app, if one did. */
  launchLink(): Promise<string | null>;
  /** Every link that arrives while the app runs. Returns how to stop. */
  onLink(listener: (url: string) => void): () => void;
};
