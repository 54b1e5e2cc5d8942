import { differenceInDays } from 'date-fns/differenceInDays';

const RATING_DAYS = 7;

/** A ride can be rated until eight whole days have passed since its end. */
export function isRatingOpen(endTime: string | null | undefined, now = new Date()) {
  return differenceInDays(now, Date.parse(endTime ?? '')) <= RATING_DAYS;
}
