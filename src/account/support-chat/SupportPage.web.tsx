import { useEffect, useEffectEvent, useRef } from 'react';

import type { SupportPageComponent } from './SupportPage.types';

/**
 * A browser lets no page put a script into one of another origin. The sandbox's page takes it as a
 * message; any other just shows as it is.
 */
export const SupportPage: SupportPageComponent = ({ address, script, onMessage, onLoadEnd }) => {
  const frame = useRef<HTMLIFrameElement>(null);
  const hear = useEffectEvent(onMessage);

  useEffect(() => {
    function handleMessage({ source, data }: MessageEvent<unknown>) {
      if (source === frame.current?.contentWindow && typeof data === 'string') hear(data);
    }
    window.addEventListener('message', handleMessage);
    return () => window.removeEventListener('message', handleMessage);
  }, []);

  function handleLoad() {
    frame.current?.contentWindow?.postMessage({ script }, new URL(address).origin);
    onLoadEnd();
  }

  return (
    <iframe
      ref={frame}
      title="Support"
      src={address}
      onLoad={handleLoad}
      style={{ flex: 1, border: 0 }}
    />
  );
};
