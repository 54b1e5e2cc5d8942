import { Analytics, failureText } from '@/services/analytics';
import { position, type PositionAccuracy } from '@/services/position';
import { checkReturnLocation } from '@/services/rest';
import { withTimeout } from '@/services/withTimeout';

const READING_TIMEOUT_MS = 15_000;
const QUICK_READING_TIMEOUT_MS = 8_000;
const ROUGH_ABOVE_METRES = 100;

export const NO_POSITION_MESSAGE = 'Unable to obtain GPS location';

/** Asks the server whether the rider stands where this rental may be returned. */
export async function endRentalLocationCheck(
  phone: string,
  token: string,
  rentalId: string,
  language: string,
) {
  const here = await readPosition(rentalId);
  const answer = await checkReturnLocation(phone, token, rentalId, here, language);
  return { ...answer, isRough: (here.accuracy ?? 0) > ROUGH_ABOVE_METRES };
}

/** Reads the exact position, or a rough one if the phone does not find the exact one. */
async function readPosition(rental_id: string) {
  try {
    return await readAndTrackPosition(rental_id, 'BestForNavigation');
  } catch (error) {
    const initial_error = failureText(error);
    void Analytics.track('Location Check GPS Fallback', { rental_id, initial_error });
  }
  try {
    return await readAndTrackPosition(rental_id, 'Balanced');
  } catch (error) {
    const error_message = failureText(error);
    void Analytics.track('Location Check GPS Failed', { rental_id, error_message });
    throw new Error(NO_POSITION_MESSAGE);
  }
}

async function readAndTrackPosition(rental_id: string, gps_mode: PositionAccuracy) {
  const found = await readPositionInTime(gps_mode);
  void Analytics.track('Location Check GPS Obtained', { rental_id, ...found, gps_mode });
  return found;
}

export async function getEndRentalCoords() {
  const found = await readPositionInTime('Balanced', QUICK_READING_TIMEOUT_MS)
    .catch(() => position.lastKnown())
    .catch(() => null);
  return found && { lat: found.latitude, lng: found.longitude };
}

/** Reads the phone's position. The timeout is needed because a reading may never finish. */
export function readPositionInTime(accuracy: PositionAccuracy, longestWaitMs = READING_TIMEOUT_MS) {
  return withTimeout(position.current(accuracy), longestWaitMs, () => new Error('GPS timeout'));
}
