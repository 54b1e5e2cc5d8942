import { type Context, type RestRequest, SandboxError } from './context';
import { signedInRider } from './world';

/** The rider whom the Authorization header names: `Basic` and the Base64 of `phone:token`. */
export function riderOf({ headers: { authorization = '' } }: RestRequest, { world }: Context) {
  const [scheme, credentials = ''] = authorization.split(' ');
  const [phone = '', token = ''] = Buffer.from(credentials, 'base64').toString().split(':');
  const rider = scheme === 'Basic' ? signedInRider(world, phone, token) : undefined;
  if (!rider) throw new SandboxError('Please sign in again', 'UNAUTHORIZED');
  return rider;
}
