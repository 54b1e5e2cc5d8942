import { AppState } from 'react-native';

import { simulatedPhone } from '@/services/phone/simulatedPhone';

import type { OnReturnToApp } from './onReturnToApp.types';

export const onReturnToApp: OnReturnToApp = listener => {
  const stopListeningToPhone = simulatedPhone.on('returnedToApp', listener);
  const tabSubscription = AppState.addEventListener('change', state => {
    if (state === 'active') listener();
  });
  return () => {
    stopListeningToPhone();
    tabSubscription.remove();
  };
};
