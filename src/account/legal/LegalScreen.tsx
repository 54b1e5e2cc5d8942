import { useQuery } from '@tanstack/react-query';

import { useAppTranslation } from '@/localisation';
import { useAuth } from '@/services/auth';
import { useProcedures } from '@/services/procedures';
import { useBackAction } from '@/shell/back-button';
import { goHome } from '@/shell/goHome';

import { LegalPage } from './LegalPage';

/** Velkaro's own legal text, for riders who are signed in. */
export function LegalScreen() {
  const { ts } = useAppTranslation();
  const { user } = useAuth();
  const procedures = useProcedures();
  const { data, isPending } = useQuery(
    procedures.getLegal.queryOptions(undefined, { enabled: !!user.userToken }),
  );

  useBackAction(() => goHome('/profile'));

  return <LegalPage title={ts('profile.legal')} html={data} loading={isPending} />;
}
