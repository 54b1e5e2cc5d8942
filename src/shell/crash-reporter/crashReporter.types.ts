export type CrashReporter = {
  /** Begins to report all uncaught errors. */
  start(): void;
  report(error: unknown, componentStack?: string | null): void;
};
