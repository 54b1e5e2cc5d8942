import { Analytics, failureText } from '@/services/analytics';
import { position, type PositionAccuracy } from '@/services/position';
import { checkReturnLocation } from '@/services/rest';
import { withTimeout } from '@/services/withTimeout';

const READING_TIMEOUT_MS = 15_000;
const QUICK_READING_TIMEOUT_MS = 8_000;

export const NO_POSITION_MESSAGE = 'Unable to obtain GPS location';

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
    const found = await readPositionInTime(gps_mode);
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
    throw new Error(NO_POSITION_MESSAGE);
  }
}

/** The phone's position at the end of the rental: a quick reading, else the last known one, else null. */
export async function getEndRentalCoords() {
  try {
    const { latitude, longitude } =
      (await readPositionInTime('Balanced', QUICK_READING_TIMEOUT_MS).catch(() =>
        position.lastKnown(),
      )) ?? {};
    return latitude === undefined || longitude === undefined
      ? null
      : { lat: latitude, lng: longitude };
  } catch {
    return null;
  }
}

/** Reads the phone's position. The timeout is needed because a reading may never finish. */
export function readPositionInTime(accuracy: PositionAccuracy, longestWaitMs = READING_TIMEOUT_MS) {
  return withTimeout(position.current(accuracy), longestWaitMs, () => new Error('GPS timeout'));
}
