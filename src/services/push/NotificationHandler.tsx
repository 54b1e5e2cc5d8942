import { useEffect } from 'react';

import { useAuth } from '@/services/auth';

import { handlePush } from './handlePush';

/** Draws nothing. Mounted once, where the signed-in part of the app begins. */
export function NotificationHandler() {
  const { user, loading } = useAuth();
  const { phone, userToken } = user;

  useEffect(() => {
    if (!loading) return handlePush({ phone, userToken });
  }, [loading, phone, userToken]);

  return null;
}
