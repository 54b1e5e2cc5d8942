import { useQuery } from '@tanstack/react-query';
import { useEffect, useState } from 'react';

import { useAuth } from '@/services/auth';
import { device } from '@/services/device/device';
import { useProcedures } from '@/services/procedures';
import { settings } from '@/services/settings';
import { storedKeys } from '@/services/storage/storedKeys';

import { CHECK_HOLDS_MS, updateToOffer, type StoredChecks } from './updateToOffer';

const appVersion = device.appVersion ?? '1.0.0';

const { forceUpdateRequired, refusedVersion, lastUpdateDismissal } = storedKeys;

/** Whether this version of the app must or should be updated. A forced update stays required offline. */
export function useAppVersionCheck() {
  // `Infinity`: until the stored values are read, no recommended update may show, not even briefly.
  const [stored, setStored] = useState<StoredChecks>({ mustUpdate: false, putOffAt: Infinity });
  const { answer, receivedAt } = useServerAnswer();
  const offered = updateToOffer(appVersion, stored, answer && { ...answer, receivedAt });

  useEffect(() => {
    async function checkPersistedForceUpdate() {
      setStored({
        mustUpdate: !!(await forceUpdateRequired.read()),
        refusedVersion: await refusedVersion.read(),
        putOffAt: await lastUpdateDismissal.read(),
      });
    }
    checkPersistedForceUpdate().catch(() => {});
  }, []);

  useEffect(() => {
    if (answer) storeForcedUpdate(!!answer.forceUpgrade).catch(() => {});
  }, [answer]);

  const setPutOffAt = (putOffAt: number) => setStored(checks => ({ ...checks, putOffAt }));

  return {
    showForceUpdate: offered === 'forced',
    showRecommendedUpdate: offered === 'recommended',
    /** Hides a recommended update until the next start. */
    handleUpdate: () => {
      if (offered === 'recommended') setPutOffAt(Date.now());
    },
    /** Hides a recommended update for at least twelve hours. */
    handleDismiss: async () => {
      if (offered !== 'recommended') return;
      const now = Date.now();
      setPutOffAt(now);
      await lastUpdateDismissal.write(now).catch(() => {});
    },
  };
}

/** What the server says about this version, and when it first said so. */
function useServerAnswer() {
  const { user } = useAuth();
  const procedures = useProcedures();
  const { data: answer, dataUpdatedAt } = useQuery(
    procedures.checkVersion.queryOptions(
      {
        partnerId: settings.VELKARO_VEXO_PARTNER_ID,
        // Sent from iPhones too.
        os: 'android',
        version: appVersion,
      },
      {
        enabled: !!user.phone && !!user.userToken,
        retry: 2,
        staleTime: CHECK_HOLDS_MS,
        gcTime: CHECK_HOLDS_MS,
        // Keeps the last answer when the rider signs out.
        placeholderData: last => last,
      },
    ),
  );
  // Keeps the time of the first answer: otherwise each refetch would show an update again that the rider
  // has put off.
  const [firstSeen, setFirstSeen] = useState({ answer, receivedAt: dataUpdatedAt });
  if (answer !== firstSeen.answer) setFirstSeen({ answer, receivedAt: dataUpdatedAt });
  return firstSeen;
}

async function storeForcedUpdate(mustUpdate: boolean) {
  if (!mustUpdate) return forceUpdateRequired.remove();
  await refusedVersion.write(appVersion);
  await forceUpdateRequired.write(true);
}
