import { useEffectEvent, useLayoutEffect, useRef, type KeyboardEvent } from 'react';
import { createPortal } from 'react-dom';

import type { MapMarkerProps } from '../MapView.types';
import { useLeaflet } from './leafletContext';

export function MapMarker({
  coordinate: { latitude, longitude },
  children,
  anchor = 'center',
  zIndex = 0,
  label,
  description,
  onPress,
}: MapMarkerProps) {
  const { leaflet, map, markers } = useLeaflet();
  const element = useRef<HTMLDivElement>(null);

  function press() {
    onPress?.();
    if (description === undefined) return;
    leaflet
      .popup({ closeButton: false })
      .setLatLng([latitude, longitude])
      .setContent(createCallout(label, description))
      .openOn(map);
  }
  function handleKeyDown({ key }: KeyboardEvent) {
    if (key === 'Enter' || key === ' ') press();
  }
  // Clicks come through the Leaflet map, which leaves out those at the end of a drag.
  const handleClick = useEffectEvent(press);
  useLayoutEffect(() => {
    if (!element.current) return;
    const marker = { latitude, longitude, onPress: () => handleClick() };
    return markers.add(element.current, marker);
  }, [markers, latitude, longitude]);

  const isPressable = onPress !== undefined || description !== undefined;
  return createPortal(
    <div
      ref={element}
      className={`map-marker map-marker-${anchor}`}
      // The marker with the higher `zIndex` is in front; of equal ones, the southernmost.
      // The factor is 180 because latitudes differ by 180 at most.
      style={{ zIndex: Math.round((180 * zIndex - latitude) * 10_000) }}
      aria-label={label}
      {...(isPressable
        ? { role: 'button', tabIndex: 0, onKeyDown: handleKeyDown }
        : { role: 'img' })}
    >
      {children}
    </div>,
    markers.pane,
  );
}

function createCallout(title: string, description: string) {
  const callout = document.createElement('div');
  const heading = callout.appendChild(document.createElement('strong'));
  heading.textContent = title;
  if (description) callout.append(document.createElement('br'), description);
  return callout;
}
