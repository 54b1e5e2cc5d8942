import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';

import { useAppTranslation } from '@/localisation';
import { useAuth } from '@/services/auth';
import { useProcedures } from '@/services/procedures';
import { useBackButton } from '@/shell/back-button';
import { goHome } from '@/shell/goHome';

import { LegalPage } from './LegalPage';

/** The platform's own legal text, for riders who are signed in. */
export function LegalScreen() {
  const { ts } = useAppTranslation();
  const { user } = useAuth();
  const { setCustomBackAction } = useBackButton();
  const procedures = useProcedures();
  const { data, isPending } = useQuery(
    procedures.getLegal.queryOptions(undefined, { enabled: !!user.userToken }),
  );

  useEffect(() => setCustomBackAction(() => goHome('/profile')), [setCustomBackAction]);

  return <LegalPage title={ts('profile.legal')} html={data} loading={isPending} />;
}
