import type { Membership } from '@/services/records';

/** How riders join this membership. Undefined for an `auth_type` that the app does not know. */
export function getJoinMethod({ auth_type, prices }: Membership) {
  switch (auth_type) {
    case 'email':
    case 'password':
    case 'admin':
      return auth_type;
    case '':
    case null:
    case undefined:
      return prices?.length ? 'purchase' : 'free';
    default:
      return undefined;
  }
}

export type JoinMethod = NonNullable<ReturnType<typeof getJoinMethod>>;

/** Case-sensitive. Without a list of domains, every address is accepted. */
export function hasAcceptedDomain(email: string, domains: readonly string[] | null | undefined) {
  return !domains?.length || domains.some(domain => email.endsWith(domain));
}
