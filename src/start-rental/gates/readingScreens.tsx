import { router } from 'expo-router';

import { Analytics, failureDetails } from '@/services/analytics';
import { storedKeys } from '@/services/storage/storedKeys';
import { goHome } from '@/shell/goHome';

import { TutorialScreen } from './TutorialScreen';
import { WebViewScreen } from './WebViewScreen';

// The two pages for riders who only want to read them, from a unit's details or during a ride.

type ReadingProps = {
  /** The unit's gid. */
  id: string;
  systemGid: string;
};

export function TutorialPage({ id, systemGid }: ReadingProps) {
  async function handleComplete() {
    // Who came from the unit's screen goes back to it, with all that was chosen there.
    if ((await takeRentalPending(systemGid)) && !router.canGoBack()) {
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

/** Whether a rental still waited for this tutorial when the rider left it; it does so no longer. */
async function takeRentalPending(systemGid: string) {
  const mark = storedKeys.rentalPending(systemGid);
  try {
    const isPending = await mark.read();
    if (isPending) await mark.remove();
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
