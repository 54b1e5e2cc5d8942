import type { Membership } from '@/services/records';

/** How riders join this membership; nothing where the app does not know the way. */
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

/** Each ending counts as it is written, capitals included; without any, every address will do. */
export function isAccepted(email: string, endings: readonly string[] | null | undefined) {
  return !endings?.length || endings.some(ending => email.endsWith(ending));
}
