import { useAppTranslation } from '@/localisation';
import { Notice } from '@/shell/components/Notice';

type NoMembershipProps = {
  /** Given when loading failed: the membership may exist all the same. */
  onRetry?: () => void;
};

/** Stands in place of a membership that does not exist or could not be loaded. */
export function NoMembership({ onRetry }: NoMembershipProps) {
  const { t } = useAppTranslation();
  return onRetry ? <Notice onRetry={onRetry} /> : <Notice text={t('membershipnotfound')} />;
}
