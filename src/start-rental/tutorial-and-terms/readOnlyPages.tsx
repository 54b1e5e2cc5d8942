import { router } from 'expo-router';

import { Analytics, failureDetails } from '@/services/analytics';
import { storedKeys } from '@/services/storage/storedKeys';
import { goHome } from '@/shell/goHome';

import { TutorialScreen } from './TutorialScreen';
import { WebViewScreen } from './WebViewScreen';

// The tutorial and the terms for riders who only read them, from a unit's details or during a ride.

type TutorialPageProps = {
  /** The unit's gid. */
  id: string;
  systemGid: string;
};

export function TutorialPage({ id, systemGid }: TutorialPageProps) {
  async function handleComplete() {
    // If the unit's screen is open already, the rider goes back to it: a new one would lose the choices.
    if ((await takePendingFlag(systemGid)) && !router.canGoBack()) {
      router.replace({ pathname: '/hardware/[id]', params: { id } });
    } else {
      leave();
    }
  }

  return (
    <TutorialScreen
      hardwareGid={id}
      systemGid={systemGid}
      onBack={leave}
      onComplete={handleComplete}
    />
  );
}

/** Returns whether a rental waits for this tutorial, and clears the stored flag that says so. */
async function takePendingFlag(systemGid: string) {
  const pendingFlag = storedKeys.rentalPending(systemGid);
  try {
    const isPending = await pendingFlag.read();
    if (isPending) await pendingFlag.remove();
    return isPending;
  } catch (error) {
    void Analytics.track('Tutorial Rental Check Error', failureDetails(error));
    return false;
  }
}

export const TermsPage = ({ systemOldId }: { systemOldId: string }) => (
  <WebViewScreen systemOldId={systemOldId} onBack={leave} />
);

function leave() {
  if (router.canGoBack()) router.back();
  else goHome();
}
