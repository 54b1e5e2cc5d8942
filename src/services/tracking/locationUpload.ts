import { settings } from '@/services/settings';

export type TrackedRider = { phone: string; userToken: string };

export const LOCATION_ADDRESS = `${settings.API_URL}/api/location`;
export const UPLOAD_TIMEOUT_MS = 30_000;

export const identityHeaders = ({ phone, userToken }: TrackedRider, deviceToken = '') => ({
  'Content-Type': 'application/json',
  'device-id': deviceToken,
  'user-name': phone,
  'user-token': userToken,
});
