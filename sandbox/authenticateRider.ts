import { type Context, type RestRequest, SandboxError } from './context';
import { findSignedInRider } from './world';

/** Finds the rider by the Authorization header: `Basic` and the Base64 of `phone:token`. */
export function authenticateRider(
  { headers: { authorization = '' } }: RestRequest,
  { world }: Context,
) {
  const [scheme, credentials = ''] = authorization.split(' ');
  const [phone = '', token = ''] = Buffer.from(credentials, 'base64').toString().split(':');
  const rider = scheme === 'Basic' ? findSignedInRider(world, phone, token) : undefined;
  if (!rider) throw new SandboxError('Please sign in again', 'UNAUTHORIZED');
  return rider;
}
