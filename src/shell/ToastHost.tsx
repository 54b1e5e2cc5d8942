import { useEffect, useId, useSyncExternalStore } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Toast from 'react-native-toast-message';

import { toastConfig } from './components/toastConfig';
import { showToastAgain } from './toast';

/** Lifts toasts above the tallest `BottomBand`, even with large text. */
const ABOVE_BAND = 188;

/** The ids of the mounted `ToastHost`s, from the back to the front. */
let hostIds: string[] = [];
const listeners = new Set<() => void>();

function setHostIds(ids: string[]) {
  hostIds = ids;
  listeners.forEach(listener => listener());
}

function subscribeToHostIds(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

type ToastHostProps = {
  /** For the root layout's host: it stays behind a modal's host even if it mounts later. */
  isBehindAll?: boolean;
};

/**
 * Shows toasts over all screens. A modal covers the root layout's host, so each modal during which
 * toasts may appear contains a `ToastHost` of its own.
 */
export default function ToastHost({ isBehindAll = false }: ToastHostProps) {
  const { top, bottom } = useSafeAreaInsets();
  const id = useId();
  const isInFront = useSyncExternalStore(subscribeToHostIds, () => hostIds.at(-1) === id);

  useEffect(() => {
    setHostIds(isBehindAll ? [id, ...hostIds] : [...hostIds, id]);
    return () => setHostIds(hostIds.filter(each => each !== id));
  }, [id, isBehindAll]);

  useEffect(() => {
    if (isInFront) showToastAgain();
  }, [isInFront]);

  // react-native-toast-message shows a toast in the `Toast` that mounted last, even behind a modal. So
  // only the host in front renders one.
  return (
    isInFront && (
      <Toast
        config={toastConfig}
        topOffset={Math.max(40, top)}
        bottomOffset={bottom + ABOVE_BAND}
      />
    )
  );
}
