import { verifyEmailRoute } from '@/memberships/verify-email/verifyEmailRoute';
import { VerifyMembershipEmail } from '@/memberships/verify-email/VerifyMembershipEmail';

export default function Screen() {
  return <VerifyMembershipEmail {...verifyEmailRoute.useParams()} />;
}
