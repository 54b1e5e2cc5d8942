import { Suspense, useEffect, useState, type ReactNode } from 'react';

/** Renders its children only after the screen itself, so that they do not delay it. */
export function AfterFirstRender({ children }: { children: ReactNode }) {
  const [isRendered, setRendered] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setRendered(true));
    return () => clearTimeout(timer);
  }, []);

  return isRendered && <Suspense>{children}</Suspense>;
}
