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

  function handlePress() {
    onPress?.();
    if (description === undefined) return;
    leaflet
      .popup({ closeButton: false })
      .setLatLng([latitude, longitude])
      .setContent(createCallout(label, description))
      .openOn(map);
  }
  function handleKeyDown({ key }: KeyboardEvent) {
    if (key === 'Enter' || key === ' ') handlePress();
  }
  const handleLatestPress = useEffectEvent(handlePress);
  useLayoutEffect(() => {
    if (!element.current) return;
    const marker = { latitude, longitude, onPress: () => handleLatestPress() };
    return markers.add(element.current, marker);
  }, [markers, latitude, longitude]);

  const isPressable = onPress !== undefined || description !== undefined;
  return createPortal(
    <div
      ref={element}
      className={`map-marker map-marker-${anchor}`}
      // Of overlapping markers, the southernmost is in front.
      style={{ zIndex: Math.round((180 * zIndex - latitude) * 10_000) }}
      aria-label={label}
      {...(isPressable
        ? { role: 'button', tabIndex: 0, onKeyDown: handleKeyDown }
        : { role: 'img' })}
    >
      {children}
    </div>,
    markers.element,
  );
}

function createCallout(title: string, description: string) {
  const callout = document.createElement('div');
  const heading = callout.appendChild(document.createElement('strong'));
  heading.textContent = title;
  if (description) callout.append(document.createElement('br'), description);
  return callout;
}
