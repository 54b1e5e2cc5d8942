export type Position = {
  latitude: number;
  longitude: number;
  /** Metres; null where the phone does not know it. */
  accuracy: number | null;
};

/** "BestForNavigation" is the most exact reading and the slowest. */
export type PositionAccuracy = 'Balanced' | 'BestForNavigation';

/** Reads the phone's position while the app is open. */
export type PositionService = {
  /** Never shows a prompt. */
  isAllowed(): Promise<boolean>;
  /** False if the rider shares only an approximate position. Never shows a prompt. */
  isExact(): Promise<boolean>;
  /** Shows the phone's prompt if the rider has not decided yet. */
  askPermission(): Promise<boolean>;
  /** A fresh reading. Some phones never answer: use `withTimeout` where somebody waits. */
  current(accuracy?: PositionAccuracy): Promise<Position>;
  lastKnown(): Promise<Position | null>;
};
