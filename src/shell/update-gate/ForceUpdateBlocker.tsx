import { Suspense, useEffect } from 'react';

import { lazyPart } from '@/shell/lazyPart';
import { onHardwareBack } from '@/shell/platform/hardwareBack';

import { useAppVersionCheck } from './useAppVersionCheck';

const UpdatePrompt = lazyPart(() => import('./UpdatePrompt'));

/** Stands over the app while it is too old to go on, or could be newer. */
export function ForceUpdateBlocker() {
  const { showForceUpdate, showRecommendedUpdate, handleUpdate, handleDismiss } =
    useAppVersionCheck();

  useEffect(() => {
    if (showForceUpdate) return onHardwareBack(() => true);
  }, [showForceUpdate]);

  return (
    (showForceUpdate || showRecommendedUpdate) && (
      <Suspense>
        <UpdatePrompt
          visible
          isForceUpdate={showForceUpdate}
          onUpdate={handleUpdate}
          onDismiss={handleDismiss}
        />
      </Suspense>
    )
  );
}
