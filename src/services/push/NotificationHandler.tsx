import { useEffect, useEffectEvent } from 'react';

import { useAuth } from '@/services/auth';

import { handlePush } from './handlePush';

/** Handles push messages while a dashboard is mounted. Draws nothing. */
export function NotificationHandler({ onOpen }: { onOpen: (target: string) => void }) {
  const { user, loading } = useAuth();
  const { phone, userToken } = user;

  const open = useEffectEvent(onOpen);
  useEffect(() => {
    if (!loading) return handlePush({ phone, userToken }, target => open(target));
  }, [loading, phone, userToken]);

  return null;
}
