import { VerifyMembershipEmail } from '@/memberships/verify-email/VerifyMembershipEmail';
import { verifyEmailRoute } from '@/memberships/verify-email/verifyEmailRoute';

export default function Screen() {
  return <VerifyMembershipEmail {...verifyEmailRoute.useParams()} />;
}
