import { useEffect, useEffectEvent, useState } from 'react';

import { Analytics, failureDetails } from '@/services/analytics';
import { storedKeys } from '@/services/storage/storedKeys';

/** The pages with "I Agree", which riders see before their first rental in a system. */
export type Agreement = 'tutorial' | 'terms';

type Agreements = Record<Agreement, boolean>;

/** Whether this system's tutorial and terms were agreed to on this phone. */
export function useStoredAgreements(systemGid: string, hardware_id: string) {
  const [agreed, setAgreed] = useState<Agreements>({ tutorial: false, terms: false });

  const trackFailure = useEffectEvent((error: unknown) => {
    void Analytics.track('Hardware Status Check Error', { hardware_id, ...failureDetails(error) });
  });
  useEffect(() => {
    readAgreements(systemGid).then(setAgreed, trackFailure);
  }, [systemGid]);

  return [agreed, setAgreed] as const;
}

async function readAgreements(systemGid: string): Promise<Agreements> {
  const [tutorials, terms] = await Promise.all([
    storedKeys.viewedTutorials.read(),
    storedKeys.agreedTos.read(),
  ]);
  return { tutorial: !!tutorials?.includes(systemGid), terms: !!terms?.includes(systemGid) };
}
