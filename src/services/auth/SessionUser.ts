import type { UserMetadata } from '@/services/records';

/** The signed-in rider; without a `userToken` nobody is signed in. */
export type SessionUser = {
  userToken: string;
  phone: string;
  /** The user record as the server gave it at sign-in; empty while signed out. */
  metadata: UserMetadata;
};

export const signedOutUser: SessionUser = { userToken: '', phone: '', metadata: {} };
