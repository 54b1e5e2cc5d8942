import { Suspense, useEffect } from 'react';

import { lazyComponent } from '@/shell/lazyComponent';
import { onHardwareBack } from '@/shell/platform/hardwareBack';

import { useAppVersionCheck } from './useAppVersionCheck';

const UpdatePrompt = lazyComponent(() => import('./UpdatePrompt'));

/** Covers the whole app with a prompt when an update is required or recommended. */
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
