import type { PermissionAnswer, PermissionAnswers } from './phonePermissions.types';

export type PermissionStatus = PermissionAnswer | 'not-determined';

export type PermissionResult = {
  status: PermissionStatus;
  /** The phone may still show its prompt. */
  canAskAgain: boolean;
  /** The rider can grant it only in the system settings. */
  needsSettings: boolean;
  /** The rider shares only an approximate position. */
  isApproximate?: boolean;
  /** For the rider, always in English. */
  message?: string;
};

/** Sums up the phone's answers. "limited" is enough to ride: only background location is missing. */
export function toPermissionResult(
  { location, backgroundLocation }: PermissionAnswers,
  messageWithoutBackground: string,
): PermissionResult {
  if (location === 'granted' && backgroundLocation && backgroundLocation !== 'granted') {
    return { ...createResult('limited', backgroundLocation), message: messageWithoutBackground };
  }
  return createResult(location ?? 'not-determined', location);
}

export function mayPrompt({ status, canAskAgain }: PermissionResult) {
  return status === 'not-determined' || (status === 'denied' && canAskAgain);
}

export function isEnoughToRide({ status }: PermissionResult) {
  return status === 'granted' || status === 'limited';
}

function createResult(status: PermissionStatus, answer?: PermissionAnswer): PermissionResult {
  return {
    status,
    canAskAgain: answer === 'denied',
    needsSettings: answer === 'blocked',
  };
}
