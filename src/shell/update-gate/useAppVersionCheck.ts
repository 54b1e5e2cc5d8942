import { useQuery } from '@tanstack/react-query';
import { useEffect, useState } from 'react';

import { useAuth } from '@/services/auth';
import { device } from '@/services/device/device';
import { useProcedures } from '@/services/procedures';
import { settings } from '@/services/settings';
import { storedKeys } from '@/services/storage/storedKeys';

import { CHECK_HOLDS_MS, updateToOffer, type EarlierChecks } from './updateToOffer';

const version = device.appVersion ?? '1.0.0';

const { forceUpdateRequired, refusedVersion, versionCheckDismissed } = storedKeys;

/** Whether this version of the app must or should be updated. A refusal holds offline too. */
export function useAppVersionCheck() {
  // `Infinity`: until the stored values are read, no recommended update may show, not even briefly.
  const [earlier, setEarlier] = useState<EarlierChecks>({ mustUpdate: false, putOffAt: Infinity });
  const { answer, at } = useServerAnswer();
  const offered = updateToOffer(version, earlier, answer && { ...answer, at });

  useEffect(() => {
    async function checkPersistedForceUpdate() {
      setEarlier({
        mustUpdate: !!(await forceUpdateRequired.read()),
        refusedVersion: await refusedVersion.read(),
        putOffAt: await versionCheckDismissed.read(),
      });
    }
    checkPersistedForceUpdate().catch(() => {});
  }, []);

  useEffect(() => {
    if (answer) storeRefusal(!!answer.forceUpgrade).catch(() => {});
  }, [answer]);

  function hideRecommendedUpdate() {
    const putOffAt = Date.now();
    setEarlier(checks => ({ ...checks, putOffAt }));
    return putOffAt;
  }

  return {
    showForceUpdate: offered === 'forced',
    showRecommendedUpdate: offered === 'recommended',
    /** Hides a recommended update until the next start. */
    handleUpdate: () => {
      if (offered === 'recommended') hideRecommendedUpdate();
    },
    /** Hides a recommended update for twelve hours. */
    handleDismiss: async () => {
      if (offered !== 'recommended') return;
      await versionCheckDismissed.write(hideRecommendedUpdate()).catch(() => {});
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
        os: 'android',
        version,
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
  // A refetch with the same answer keeps the old time, and so does not bring back an update that the
  // rider has put off.
  const [firstSeen, setFirstSeen] = useState({ answer, at: dataUpdatedAt });
  if (answer !== firstSeen.answer) setFirstSeen({ answer, at: dataUpdatedAt });
  return firstSeen;
}

async function storeRefusal(mustUpdate: boolean) {
  if (!mustUpdate) return forceUpdateRequired.remove();
  await refusedVersion.write(version);
  await forceUpdateRequired.write(true);
}
