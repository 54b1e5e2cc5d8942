import { translate, type TextKey } from '@/localisation';
import type { readJoinError } from '@/services/procedures';
import type { Membership } from '@/services/records';
import { showToast } from '@/shell/toast';

/** Why a rider cannot join: a field that is still empty, or the server's reason. */
type JoinError = 'no_email' | 'no_password' | NonNullable<ReturnType<typeof readJoinError>>;

const texts: Record<JoinError, [title: TextKey, message: TextKey]> = {
  no_email: ['emailrequired', 'pleaseenteremail'],
  invalid_email: ['invalidemail', 'emailnotvalid'],
  no_password: ['passwordrequired', 'pleaseenterpassword'],
  bad_password: ['error', 'passwordincorrect'],
  duplicate: ['error', 'yourrequestotoaddthismembership'],
};

export function showJoinError(error: JoinError | undefined, { valid_emails }: Membership) {
  const [title, message] = (error && texts[error]) ?? ['error', 'erroroccouredpleasetrylater'];
  const isWrongDomain = error === 'invalid_email' && valid_emails?.length;
  showToast({
    type: 'error',
    title: translate(title),
    message: isWrongDomain ? describeEmailDomains(valid_emails) : translate(message),
  });
}

/** "Email address must end in one of the following domains: @a.example, @b.example" */
export function describeEmailDomains(domains: readonly string[]) {
  return `${translate('emailmustendinoneofthefollowingdomains')} ${domains.join(', ')}`;
}
