import { useEffectEvent, useLayoutEffect, useRef, type KeyboardEvent } from 'react';
import { createPortal } from 'react-dom';

import type { MapMarkerProps } from '../MapView.types';
import { useOpenMap } from './openMap';

export function MapMarker({
  coordinate: { latitude, longitude },
  children,
  anchor = 'center',
  zIndex = 0,
  label,
  description,
  onPress,
}: MapMarkerProps) {
  const { leaflet, map, markers } = useOpenMap();
  const element = useRef<HTMLDivElement>(null);

  function press() {
    onPress?.();
    if (description === undefined) return;
    leaflet
      .popup({ closeButton: false })
      .setLatLng([latitude, longitude])
      .setContent(callout(label, description))
      .openOn(map);
  }
  function pressByKey({ key }: KeyboardEvent) {
    if (key === 'Enter' || key === ' ') press();
  }
  const handlePress = useEffectEvent(press);
  useLayoutEffect(() => {
    if (!element.current) return;
    return markers.add(element.current, { latitude, longitude, press: () => handlePress() });
  }, [markers, latitude, longitude]);

  const isPressable = (onPress ?? description) !== undefined;
  return createPortal(
    <div
      ref={element}
      className={`map-marker map-marker-${anchor}`}
      // Of two markers the southern one stands in front.
      style={{ zIndex: Math.round((180 * zIndex - latitude) * 10_000) }}
      aria-label={label}
      {...(isPressable ? { role: 'button', tabIndex: 0, onKeyDown: pressByKey } : { role: 'img' })}
    >
      {children}
    </div>,
    markers.element,
  );
}

function callout(title: string, description: string) {
  const callout = document.createElement('div');
  const heading = callout.appendChild(document.createElement('strong'));
  heading.textContent = title;
  if (description) callout.append(document.createElement('br'), description);
  return callout;
}
