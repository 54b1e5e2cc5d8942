export type CrashReporter = {
  /** From here on, failures that nothing in the app deals with are reported. */
  start(): void;
  report(error: unknown, componentStack?: string | null): void;
};
