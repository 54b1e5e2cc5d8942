/** In seconds after midnight UTC. If `closed` is before `open`, the place is closed only between the two. */
export type OpeningPeriod = { open: number; closed: number };

/** `nextClosed` is '' while closed, and if always open. */
export type OpeningState = { open: boolean; nextClosed: number | '' };

/** Each day's opening hours, from "0" for Sunday to "6". */
export type WeeklySchedule = Record<string, readonly OpeningPeriod[]>;

const alwaysOpen: OpeningState = { open: true, nextClosed: '' };

export function checkIfOpen(time: number, periods: readonly OpeningPeriod[]): OpeningState {
  const current = periods.find(({ open, closed }) =>
    open <= closed ? open <= time && time <= closed : time >= open || time <= closed,
  );
  return current ? { open: true, nextClosed: current.closed } : { open: false, nextClosed: '' };
}

export function getOperatingHours(
  hasHours: boolean | undefined,
  { open, closed }: Partial<OpeningPeriod>,
  schedule?: WeeklySchedule,
  now = new Date(),
) {
  if (!hasHours) return alwaysOpen;

  let periods: readonly OpeningPeriod[] = [];
  if (schedule) periods = schedule[String(now.getUTCDay())] ?? [];
  else if (open !== undefined && closed !== undefined) periods = [{ open, closed }];
  if (!periods.length) return alwaysOpen;

  const midnight = new Date(now).setUTCHours(0, 0, 0, 0);
  return checkIfOpen((now.getTime() - midnight) / 1_000, periods);
}
