import { useEffect, useEffectEvent } from 'react';

import { useAuth } from '@/services/auth';

import { handlePush } from './handlePush';

/** Draws nothing. Mounted once, where the signed-in part of the app begins. */
export function NotificationHandler({ onOpen }: { onOpen: (target: string) => void }) {
  const { user, loading } = useAuth();
  const { phone, userToken } = user;

  const open = useEffectEvent(onOpen);
  useEffect(() => {
    if (!loading) return handlePush({ phone, userToken }, target => open(target));
  }, [loading, phone, userToken]);

  return null;
}
