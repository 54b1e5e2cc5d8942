import { Suspense, useEffect, useState, type ReactNode } from 'react';

/** For what a screen can do without at first: it would keep the rider waiting for that screen. */
export function OnceDrawn({ children }: { children: ReactNode }) {
  const [isDrawn, setDrawn] = useState(false);

  useEffect(() => {
    const next = setTimeout(() => setDrawn(true));
    return () => clearTimeout(next);
  }, []);

  return isDrawn && <Suspense>{children}</Suspense>;
}
