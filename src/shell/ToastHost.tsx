import { useEffect, useId, useSyncExternalStore } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Toast from 'react-native-toast-message';

import { toastConfig } from './components/toastConfig';
import { showToastAgain } from './toast';

/** The tallest band that screens have at their bottom, in large text, and a little air. */
const ABOVE_BAND = 188;

type ToastHostProps = {
  /** The host of the whole app, which is loaded late and lies behind all others nevertheless. */
  isBehindAll?: boolean;
};

/**
 * Where toasts show, over every screen. A modal covers it, so one in which a toast may appear holds
 * a host of its own.
 */
export default function ToastHost({ isBehindAll = false }: ToastHostProps) {
  const { top, bottom } = useSafeAreaInsets();
  const id = useId();
  const isInFront = useSyncExternalStore(listen, () => hosts.at(-1) === id);

  useEffect(() => {
    setHosts(isBehindAll ? [id, ...hosts] : [...hosts, id]);
    return () => setHosts(hosts.filter(each => each !== id));
  }, [id, isBehindAll]);

  useEffect(() => {
    if (isInFront) showToastAgain();
  }, [isInFront]);

  // The library shows a toast at the place that was drawn last, which may be one behind a modal.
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

/** From the back to the front. */
let hosts: string[] = [];
const listeners = new Set<() => void>();

function setHosts(changed: string[]) {
  hosts = changed;
  listeners.forEach(tell => tell());
}

function listen(tell: () => void) {
  listeners.add(tell);
  return () => void listeners.delete(tell);
}
