const listeners = new Set<() => void>();

/**
 * Calls the listener each time that Android has closed all screens but keeps the JavaScript, as when riders
 * swipe the app away during a ride. Some native libraries then forget what they were told.
 */
export const onScreensClosed = (listener: () => void) => void listeners.add(listener);

/** Call this when the root layout unmounts. */
export const reportClosedScreens = () => listeners.forEach(listener => listener());
