import { AppState, type AppStateStatus } from 'react-native';

import { isPromptOpen } from './afterOtherPrompts';
import type { OnReturnToApp } from './onReturnToApp.types';

export const onReturnToApp: OnReturnToApp = (listener, alsoFrom) => {
  // While a system prompt is open, Android reports "background", too, though the rider is still here.
  const isAway = (state: AppStateStatus) =>
    state === alsoFrom || (state === 'background' && !isPromptOpen());
  let wasAway = isAway(AppState.currentState);

  const subscription = AppState.addEventListener('change', state => {
    if (state === 'active' && wasAway) listener();
    wasAway = isAway(state);
  });
  return () => subscription.remove();
};
