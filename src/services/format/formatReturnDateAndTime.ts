import { format } from 'date-fns/format';

import { formatClock } from './clock';

/** "Return by March 3, 2025 by 3 PM.", in the phone's time zone. */
export function formatReturnDateAndTime(instant: string | null | undefined) {
  const date = new Date(instant ?? '');
  if (Number.isNaN(date.getTime())) return 'Return time unavailable';

  return `Return by ${format(date, 'MMMM d, yyyy')} by ${formatClock(date)}.`;
}
