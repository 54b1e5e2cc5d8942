import { useAppTranslation } from '@/localisation';
import { Notice } from '@/shell/components/Notice';

type NoMembershipProps = {
  /** Given when nobody has answered, so that it may well exist. */
  onRetry?: () => void;
};

/** In place of a membership that cannot be shown. */
export function NoMembership({ onRetry }: NoMembershipProps) {
  const { t } = useAppTranslation();
  return onRetry ? <Notice onRetry={onRetry} /> : <Notice text={t('membershipnotfound')} />;
}
