export type AnalyticsClient = {
  track(name: string, properties: Record<string, unknown>): void;
  /** Attributes all later events to this rider. */
  identify(id: string): Promise<void>;
};
