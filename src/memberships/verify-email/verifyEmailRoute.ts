import { typedRoute, requiredText, text } from '@/services/routes/typedRoute';

export type VerifyEmailParams = {
  /** The id of the rider's `UserMembership`, which waits for the code. */
  id: string;
  /** Where the code was sent. */
  email?: string;
  membershipId?: string;
  membershipName?: string;
  userId?: string;
  fullName?: string;
};

export const verifyEmailRoute = typedRoute<VerifyEmailParams>('/membership/verify-email/[id]', {
  id: requiredText,
  email: text,
  membershipId: text,
  membershipName: text,
  userId: text,
  fullName: text,
});
