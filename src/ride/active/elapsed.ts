const SECOND = 1_000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

export type Elapsed = { days: number; hours: string; minutes: string; seconds: string };

const twoDigits = (value: number) => String(Math.floor(value)).padStart(2, '0');

/** The time since `start`. Never negative, although the phone's clock may be behind the server's. */
export function elapsedSince(start: number, now: number): Elapsed {
  const ms = Math.max(0, now - start);
  return {
    days: Math.floor(ms / DAY),
    hours: twoDigits((ms % DAY) / HOUR),
    minutes: twoDigits((ms % HOUR) / MINUTE),
    seconds: twoDigits((ms % MINUTE) / SECOND),
  };
}
