import { toTitleCase } from '@/services/format/toTitleCase';
import type { Rental } from '@/services/records';

export type LiveActivityParams = {
  rentalId: string;
  deviceType: string;
  deviceNumber: string;
  startTime: Date;
  returnTime: Date;
};

const USUAL_DURATION_SECONDS = 2 * 60 * 60;

/** Only a rental with a known end gets a notification. */
export const hasKnownEnd = ({ end_by, endTime }: Rental) => Boolean(endTime || end_by);

export function convertRentalToParams(rental: Rental): LiveActivityParams | null {
  const { id, hardware, type, hardwareNumber } = rental;
  const startTime = instantFrom(rental.start?.time || rental.startTime);
  if (!startTime) return null;

  return {
    rentalId: id,
    deviceType: toTitleCase(hardware?.hardware_product_name || type) ?? 'Device',
    deviceNumber: `#${hardware?.number ?? hardwareNumber ?? 'Unknown'}`,
    startTime,
    returnTime:
      instantFrom(rental.endTime || rental.end_by) ?? calculateReturnTime(startTime, rental),
  };
}

export function calculateReturnTime(start: Date, { duration }: Rental) {
  const seconds = duration && duration > 0 ? duration : USUAL_DURATION_SECONDS;
  return new Date(start.getTime() + seconds * 1_000);
}

function instantFrom(text: string | null | undefined) {
  const instant = new Date(text ?? '');
  return Number.isNaN(instant.getTime()) ? undefined : instant;
}
