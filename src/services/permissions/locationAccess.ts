import type { PermissionAnswer, PermissionAnswers } from './phonePermissions.types';

export type PermissionStatus = PermissionAnswer | 'not-determined';

export type PermissionResult = {
  status: PermissionStatus;
  /** The system may still show its prompt. */
  canAskAgain: boolean;
  /** Only the system settings can grant it. */
  needsSettings: boolean;
  /** The phone tells the area where the rider is, but not the exact position. */
  isApproximate?: boolean;
  /** In English, for the rider. */
  message?: string;
};

/**
 * What the phone's answers mean for a rental. Precise location decides; where background location
 * was looked at too and is missing, the access is "limited", and that is enough to ride.
 */
export function locationAccess(
  { location, backgroundLocation }: PermissionAnswers,
  messageWithoutBackground: string,
): PermissionResult {
  if (location === 'granted' && backgroundLocation && backgroundLocation !== 'granted') {
    const access = resultOf('limited', backgroundLocation);
    return { ...access, message: messageWithoutBackground };
  }
  return resultOf(location ?? 'not-determined', location);
}

export function mayPrompt({ status, canAskAgain }: PermissionResult) {
  return status === 'not-determined' || (status === 'denied' && canAskAgain);
}

export function isEnoughToRide({ status }: PermissionResult) {
  return status === 'granted' || status === 'limited';
}

function resultOf(status: PermissionStatus, deciding?: PermissionAnswer): PermissionResult {
  return {
    status,
    canAskAgain: deciding === 'denied',
    needsSettings: deciding === 'blocked',
  };
}
