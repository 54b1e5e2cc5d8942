import { AppState } from 'react-native';

import { simulatedPhone } from '@/services/phone/simulatedPhone';

import type { OnReturnToApp } from './onReturnToApp.types';

export const onReturnToApp: OnReturnToApp = listener => {
  const forgetPhone = simulatedPhone.on('returnedToApp', listener);
  const tab = AppState.addEventListener('change', state => {
    if (state === 'active') listener();
  });
  return () => {
    forgetPhone();
    tab.remove();
  };
};
