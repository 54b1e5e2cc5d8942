import { useMutation } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useState } from 'react';

import { Analytics, failureDetails } from '@/services/analytics';
import { useProcedures } from '@/services/procedures';
import { storedKeys } from '@/services/storage/storedKeys';

import type { RentalDraft } from './rentalDraft.types';

/** The pages with "I Agree", which riders see before their first rental in a system. */
export type Agreement = 'tutorial' | 'terms';

/** An open page, with the membership and the vexo prices that were shown when the rider pressed "Rent". */
type OpenAgreement = { agreement: Agreement } & Pick<RentalDraft, 'membershipId' | 'vexoOffer'>;

type FailureEvent =
  | 'Hardware Status Check Error'
  | 'Rental Status Set Error'
  | 'TOS Agreement Save Error'
  | 'Tutorial Save Error';

/** What the rider has agreed to in a system, and the page that asks for an agreement. */
export function useAgreements(systemGid: string, hardware_id: string) {
  const acceptTerms = useMutation(useProcedures().acceptTerms.mutationOptions());
  const [agreed, setAgreed] = useState({ tutorial: false, terms: false });
  const [page, setPage] = useState<OpenAgreement>();
  const pendingFlag = storedKeys.rentalPending(systemGid);

  // A failure of the phone's storage is only tracked: the rider can go on.
  const trackFailure = (event: FailureEvent) => (error: unknown) =>
    void Analytics.track(event, { hardware_id, ...failureDetails(error) });

  const readAgreements = useEffectEvent(() => {
    readStoredAgreements(systemGid).then(setAgreed, trackFailure('Hardware Status Check Error'));
  });
  useEffect(() => readAgreements(), [systemGid]);

  async function saveAgreement(agreement: Agreement, isStillWanted: () => boolean) {
    if (agreement === 'tutorial') {
      await storedKeys.viewedTutorials.add(systemGid).catch(trackFailure('Tutorial Save Error'));
      return;
    }
    await acceptTerms.mutateAsync({ body: { system_gid: systemGid } });
    // The rider may have pressed "I Disagree" in the meantime.
    if (!isStillWanted()) return;
    await storedKeys.agreedTos.add(systemGid).catch(trackFailure('TOS Agreement Save Error'));
    setAgreed({ ...agreed, terms: true });
  }

  async function openPage(newPage: OpenAgreement) {
    await pendingFlag.write(true).catch(trackFailure('Rental Status Set Error'));
    // The tutorial counts as seen once the terms open. Riders who go back earlier see it again.
    if (newPage.agreement === 'terms') setAgreed({ ...agreed, tutorial: true });
    setPage(newPage);
  }

  const clearPendingFlag = () =>
    pendingFlag.remove().catch(trackFailure('Rental Status Set Error'));

  function closePage() {
    setPage(undefined);
    void clearPendingFlag();
  }

  return { agreed, page, saveAgreement, openPage, closePage, clearPendingFlag };
}

async function readStoredAgreements(systemGid: string) {
  const [tutorials, terms] = await Promise.all([
    storedKeys.viewedTutorials.read(),
    storedKeys.agreedTos.read(),
  ]);
  return { tutorial: !!tutorials?.includes(systemGid), terms: !!terms?.includes(systemGid) };
}
