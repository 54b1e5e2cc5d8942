import { Analytics, failureText } from '@/services/analytics';
import { inTime } from '@/services/inTime';
import { position, type PositionAccuracy } from '@/services/position';
import { checkReturnLocation } from '@/services/rest';

const LONGEST_READING_MS = 15_000;
const LONGEST_QUICK_READING_MS = 8_000;

export const NO_POSITION = 'Unable to obtain GPS location';

/** Asks the server whether the rider stands where this rental may be returned. */
export async function endRentalLocationCheck(
  phone: string,
  token: string,
  rentalId: string,
  language: string,
) {
  return checkReturnLocation(phone, token, rentalId, await readPosition(rentalId), language);
}

async function readPosition(rentalId: string) {
  const facts = { rental_id: rentalId };

  async function read(gps_mode: PositionAccuracy) {
    const found = await readInTime(gps_mode);
    void Analytics.track('Location Check GPS Obtained', { ...facts, ...found, gps_mode });
    return found;
  }

  try {
    return await read('BestForNavigation');
  } catch (error) {
    void Analytics.track('Location Check GPS Fallback', {
      ...facts,
      initial_error: failureText(error),
    });
  }
  try {
    return await read('Balanced');
  } catch (error) {
    void Analytics.track('Location Check GPS Failed', {
      ...facts,
      error_message: failureText(error),
    });
    throw new Error(NO_POSITION);
  }
}

/** Where the rental ends, as well as the phone knows it at short notice. */
export async function getEndRentalCoords() {
  try {
    const { latitude, longitude } =
      (await readInTime('Balanced', LONGEST_QUICK_READING_MS).catch(() => position.lastKnown())) ??
      {};
    return latitude === undefined || longitude === undefined
      ? null
      : { lat: latitude, lng: longitude };
  } catch {
    return null;
  }
}

/** A reading may take without end. */
export function readInTime(accuracy: PositionAccuracy, longestWaitMs = LONGEST_READING_MS) {
  return inTime(position.current(accuracy), longestWaitMs, () => new Error('GPS timeout'));
}
