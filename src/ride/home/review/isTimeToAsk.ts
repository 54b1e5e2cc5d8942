type Rider = {
  /** The current one counts. */
  appOpens: number;
  rentalCount: number;
  isRiding: boolean;
  /** Both are milliseconds since the epoch. */
  lastRequest: number | undefined;
  now: number;
};
export type Least = { minAppOpens: number; minRentals: number; minDaysSinceLastRequest: number };

const DAY_MS = 86_400_000;

export function isTimeToAsk(
  { appOpens, rentalCount, isRiding, lastRequest, now }: Rider,
  least: Least,
) {
  const daysSince = lastRequest === undefined ? Infinity : Math.floor((now - lastRequest) / DAY_MS);
  return (
    // The rider has other things to do then, and the phone may ask for the location.
    !isRiding &&
    appOpens >= least.minAppOpens &&
    rentalCount >= least.minRentals &&
    daysSince >= least.minDaysSinceLastRequest
  );
}
