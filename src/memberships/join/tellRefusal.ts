import { translate, type TextKey } from '@/localisation';
import type { readJoinError } from '@/services/procedures';
import type { Membership } from '@/services/records';
import { showToast } from '@/shell/toast';

/** What keeps a rider from joining: an answer that is missing, or the server's reason. */
type Refusal = 'no_email' | 'no_password' | NonNullable<ReturnType<typeof readJoinError>>;

const texts: Record<Refusal, [title: TextKey, message: TextKey]> = {
  no_email: ['emailrequired', 'pleaseenteremail'],
  invalid_email: ['invalidemail', 'emailnotvalid'],
  no_password: ['passwordrequired', 'pleaseenterpassword'],
  bad_password: ['error', 'passwordincorrect'],
  duplicate: ['error', 'yourrequestotoaddthismembership'],
};

export function tellRefusal(refusal: Refusal | undefined, { valid_emails }: Membership) {
  const [title, message] = (refusal && texts[refusal]) ?? ['error', 'erroroccouredpleasetrylater'];
  const isWrongEnding = refusal === 'invalid_email' && valid_emails?.length;
  showToast({
    type: 'error',
    title: translate(title),
    message: isWrongEnding ? describeEndings(valid_emails) : translate(message),
  });
}

/** "Email address must end in one of the following domains: @a.example, @b.example" */
export function describeEndings(endings: readonly string[]) {
  return `${translate('emailmustendinoneofthefollowingdomains')} ${endings.join(', ')}`;
}
