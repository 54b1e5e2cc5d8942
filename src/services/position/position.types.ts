export type Position = {
  latitude: number;
  longitude: number;
  /** Metres; null where the phone does not know it. */
  accuracy: number | null;
};

/** "BestForNavigation" is the most exact reading and the slowest. */
export type PositionAccuracy = 'Balanced' | 'BestForNavigation';

/** Where the phone is while the app is open. */
export type PositionService = {
  /** Never shows a prompt. */
  isAllowed(): Promise<boolean>;
  /** Riders may let the phone tell only the area they are in. Never shows a prompt. */
  isExact(): Promise<boolean>;
  /** Shows the system's prompt when it is still undecided. */
  askPermission(): Promise<boolean>;
  /** A fresh reading. It may take as long as the phone likes: a caller in a hurry sets a limit. */
  current(accuracy?: PositionAccuracy): Promise<Position>;
  lastKnown(): Promise<Position | null>;
};
