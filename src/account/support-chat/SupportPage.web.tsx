import { useEffect, useEffectEvent, useRef } from 'react';

import type { SupportPageComponent } from './SupportPage.types';

/**
 * Browsers inject no scripts into an iframe of another origin, so the script is posted as a message.
 * The sandbox's support page runs it; any other page ignores it and shows as it is.
 */
export const SupportPage: SupportPageComponent = ({ address, script, onMessage, onLoadEnd }) => {
  const frame = useRef<HTMLIFrameElement>(null);
  const handleText = useEffectEvent(onMessage);

  useEffect(() => {
    function handleMessage({ source, data }: MessageEvent<unknown>) {
      if (source === frame.current?.contentWindow && typeof data === 'string') handleText(data);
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
