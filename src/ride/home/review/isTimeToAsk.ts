export type Rides = {
  /** How many rentals the rider has ended. */
  rentalCount: number;
  isRiding: boolean;
};
type Rider = Rides & {
  /** Includes the current one. */
  appOpens: number;
  /** In milliseconds since 1970, as `now` is. */
  lastRequest: number | undefined;
  now: number;
};
export type Minimums = { minAppOpens: number; minRentals: number; minDaysSinceLastRequest: number };

const DAY_MS = 86_400_000;

export function isTimeToAsk(
  { appOpens, rentalCount, isRiding, lastRequest, now }: Rider,
  minimums: Minimums,
) {
  const daysSince = lastRequest === undefined ? Infinity : Math.floor((now - lastRequest) / DAY_MS);
  return (
    // During a ride, the rider is busy, and the phone may be asking for the location permission.
    !isRiding &&
    appOpens >= minimums.minAppOpens &&
    rentalCount >= minimums.minRentals &&
    daysSince >= minimums.minDaysSinceLastRequest
  );
}
